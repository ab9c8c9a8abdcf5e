import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { logDeprecatedAppCancelButton, logDeprecatedAppUpdateButton } from "@/analytics/events/catalogue";
import { DSButton } from "@/design-system/buttons/DSButton";
import { Pressable } from "@/design-system/buttons/Pressable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { ModalLayer } from "@/design-system/modals/ModalLayer";
import { usePresence } from "@/design-system/modals/usePresence";
import { DSText } from "@/design-system/text/DSText";
import { AppWindowContainer } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

import { openStore } from "./openStore";
import { UpdateIllustration } from "./UpdateIllustration";

interface VersionModalProps {
  isVisible: boolean;
  /** Without a way out but the app store. */
  isMandatory: boolean;
  onClose?: () => void;
}

export function VersionModal({ isVisible, isMandatory, onClose }: VersionModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  const { formatMessage } = useIntl();
  const { isMounted, progress } = usePresence(isVisible, FADE_MS);
  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));
  if (!isMounted) return null;

  const title = formatMessage({
    id: isMandatory ? "alert.killswitch.mandatory.title" : "alert.killswitch.soft.title",
  });
  const close = () => {
    onClose?.();
    logDeprecatedAppCancelButton();
  };
  const update = () => {
    openStore();
    logDeprecatedAppUpdateButton();
  };

  return (
    <ModalLayer isLasting isActive={isVisible} label={title} onRequestClose={isMandatory ? stay : close}>
      <Animated.View style={[styles.layer, fade]}>
        <AppWindowContainer
          contentStyle={[styles.page, { paddingTop: top + 20, paddingBottom: bottom + 20 }]}
        >
          <View style={styles.top}>
            {!isMandatory && (
              <Pressable
                role="button"
                aria-label={formatMessage({ id: "common.close" })}
                hitSlop={14}
                onPress={close}
              >
                <DSIcon name="close" size={24} />
              </Pressable>
            )}
          </View>
          <View style={styles.centre}>
            <UpdateIllustration />
            <DSText typo="title1" role="heading" style={styles.title}>
              {title}
            </DSText>
          </View>
          <View style={styles.buttons}>
            <DSButton label={formatMessage({ id: "common.button.update.label" })} onPress={update} />
            {!isMandatory && (
              <DSButton
                variant="lightOutlined"
                label={formatMessage({ id: "onboarding.page4.cta.geolocalization_refused" })}
                onPress={close}
              />
            )}
          </View>
        </AppWindowContainer>
      </Animated.View>
    </ModalLayer>
  );
}

function stay(): void {}

const FADE_MS = 250;

const styles = StyleSheet.create({
  layer: { flex: 1 },
  page: { paddingHorizontal: 20, backgroundColor: "white" },
  top: { height: 24, alignItems: "flex-end" },
  centre: { flex: 1, alignItems: "center", justifyContent: "center", gap: 32 },
  title: { textAlign: "center" },
  buttons: { gap: 12 },
});
