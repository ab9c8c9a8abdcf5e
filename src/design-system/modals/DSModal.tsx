import { Image, ScrollView, StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSDropdown } from "@/design-system/dropdown/DSDropdown";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

import type { DSModalParams, ModalButton } from "./modalStack";

interface DSModalProps {
  params: DSModalParams;
  /** False as soon as it closes: no control does anything from then on. */
  isOpen: () => boolean;
  /** Closes this very alert, whatever has been opened since. */
  onRequestClose: () => void;
}

/** The card of an alert. The stack draws it, its backdrop and its animation. */
export function DSModal({ params, isOpen, onRequestClose }: DSModalProps) {
  const { title, subtitle, body, buttons = [], dropdown, headerImage, avatar, icon } = params;
  const { formatMessage } = useIntl();
  const width = useAppWindowWidth() - 2 * SIDE_SPACE;
  const align = dropdown ? styles.startAligned : styles.centred;

  function press(button: ModalButton): void {
    if (!isOpen()) return;
    if (params.shouldCloseOnPressButton ?? true) onRequestClose();
    button.onPress?.();
  }

  const content = (
    <>
      {headerImage && (
        <Image
          source={{ uri: headerImage.src }}
          aria-label={headerImage.alt}
          resizeMode="cover"
          style={[styles.headerImage, { height: headerImage.size === "small" ? 190 : 300 }]}
        />
      )}
      <View style={styles.content}>
        {avatar && <Image source={{ uri: avatar.src }} aria-label={avatar.alt} style={styles.avatar} />}
        {icon && (
          <View style={styles.icon}>
            <DSIcon {...icon} />
          </View>
        )}
        {title ? (
          <DSText typo="title4" role="heading" style={[styles.text, styles.title, align]}>
            {title}
          </DSText>
        ) : (
          <View style={styles.title}>
            <DSIcon name="circle-alert" size={40} />
          </View>
        )}
        {!!subtitle && (
          <DSText typo="body2_bold" style={[styles.text, styles.subtitle, align]}>
            {subtitle}
          </DSText>
        )}
        {!!body && (
          <DSText typo="body3_neutral" style={[styles.text, align]}>
            {body}
          </DSText>
        )}
        {dropdown && (
          <View style={styles.dropdown}>
            <DSDropdown {...dropdown} />
          </View>
        )}
        {buttons.length > 0 && (
          <View style={[styles.buttons, params.buttonsInRow ? styles.buttonRow : styles.buttonColumn]}>
            {buttons.map((button, index) => (
              <View key={index} style={params.buttonsInRow ? styles.rowButton : styles.columnButton}>
                <DSButton
                  variant={index === 0 ? "primary" : "outlined"}
                  label={button.label}
                  testID={button.testID}
                  horizontalPadding={params.buttonsInRow ? 8 : undefined}
                  onPress={() => press(button)}
                />
              </View>
            ))}
          </View>
        )}
      </View>
      {params.isOnError && (
        <SpokenText typo="captionMedium" color="watermelon" style={styles.error}>
          {formatMessage({ id: "common.message.error.occurred" })}
        </SpokenText>
      )}
    </>
  );

  return (
    <View style={[styles.card, { width, paddingTop: params.hideCloseIcon ? 0 : 20 }]}>
      {/* The open list of a dropdown hangs over the card's edge, where a scrolling view would cut it off. */}
      {dropdown ? (
        content
      ) : (
        <ScrollView alwaysBounceVertical={false} style={styles.scroll}>
          {content}
        </ScrollView>
      )}
      {!params.hideCloseIcon && (
        <Touchable
          aria-label={formatMessage({ id: "common.close" })}
          hitSlop={14}
          style={styles.close}
          onPress={() => {
            if (!isOpen()) return;
            params.onClose?.();
            onRequestClose();
          }}
        >
          <DSIcon name="close" size={17} color="shadowBlack" />
        </Touchable>
      )}
    </View>
  );
}

const SIDE_SPACE = 16;

const styles = StyleSheet.create({
  card: { flexShrink: 1, backgroundColor: colors.pureCloud, borderRadius: radius.md },
  scroll: { flexGrow: 0, flexShrink: 1, borderRadius: radius.md },
  headerImage: { width: "100%", borderTopLeftRadius: radius.md, borderTopRightRadius: radius.md },
  close: { position: "absolute", top: 25, right: 23 },
  content: { alignItems: "center", paddingVertical: 30, paddingHorizontal: 25 },
  avatar: { width: 80, height: 80, borderRadius: 40, marginBottom: 20 },
  icon: { marginBottom: 20 },
  text: { width: "100%" },
  title: { marginBottom: 12 },
  subtitle: { marginBottom: 20 },
  centred: { textAlign: "center" },
  startAligned: { textAlign: "left" },
  dropdown: { width: "100%", marginTop: 12, zIndex: 1 },
  buttons: { width: "100%", paddingTop: 20 },
  buttonColumn: { gap: 16 },
  columnButton: { width: "100%" },
  buttonRow: { flexDirection: "row-reverse", justifyContent: "space-between" },
  rowButton: { width: "45%" },
  error: { textAlign: "center", marginBottom: 24, paddingHorizontal: 25 },
});
