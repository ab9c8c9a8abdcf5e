import { useState, useSyncExternalStore } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { Backdrop } from "@/design-system/modals/Backdrop";
import { ModalLayer } from "@/design-system/modals/ModalLayer";
import { usePresence } from "@/design-system/modals/usePresence";
import { DSText } from "@/design-system/text/DSText";
import { consentTexts } from "@/i18n/consentTexts";
import { consentNotice } from "@/platform/consent";
import type { ConsentPurposeId } from "@/platform/consent/types";

const SLIDE_MS = 300;
const SLIDE_DISTANCE = 700;

/** Stays until it is answered; whoever leaves the app before is asked again at the next launch. */
export function ConsentNotice() {
  const isVisible = useSyncExternalStore(
    consentNotice.onVisibilityChange,
    consentNotice.isVisible,
    () => false,
  );
  const { isMounted, progress } = usePresence(isVisible, SLIDE_MS);
  const { bottom } = useSafeAreaInsets();
  const texts = consentTexts(consentNotice.getLanguage());
  const [isChoosing, setChoosing] = useState(false);
  const [allowed, setAllowed] = useState<readonly ConsentPurposeId[]>([]);
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.get()) * SLIDE_DISTANCE }],
  }));

  if (!isMounted) return null;

  const toggle = (id: ConsentPurposeId) =>
    setAllowed(allowed.includes(id) ? allowed.filter((other) => other !== id) : [...allowed, id]);
  const save = () =>
    consentNotice.choose({
      purposes: allowed,
      vendors: consentNotice.purposes
        .filter(({ id }) => allowed.includes(id))
        .flatMap(({ vendors }) => vendors.map((vendor) => vendor.id)),
    });

  return (
    <ModalLayer isLasting isActive={isVisible} label={texts.title} onRequestClose={stay}>
      <Backdrop progress={progress} />
      <View style={styles.place}>
        <Animated.View style={[styles.sheet, { paddingBottom: bottom + 24 }, slide]}>
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <DSText typo="title3" role="heading" maxFontSizeLocked={false}>
              {texts.title}
            </DSText>
            <DSText typo="body3_neutral" color="shadowBlack80" maxFontSizeLocked={false}>
              {texts.body}
            </DSText>
            {isChoosing &&
              consentNotice.purposes.map(({ id, vendors }) => (
                <View key={id}>
                  <DSCheckbox
                    value={allowed.includes(id)}
                    onClick={() => toggle(id)}
                    label={texts.purposes[id]}
                    style={styles.purpose}
                  />
                  <DSText typo="body4_neutral" color="shadowBlack60" style={styles.vendors}>
                    {vendors.map((vendor) => vendor.name).join(", ")}
                  </DSText>
                </View>
              ))}
          </ScrollView>
          {/* Yes and no weigh the same. */}
          <View style={styles.answers}>
            <DSButton
              variant="secondary"
              label={texts.decline}
              horizontalPadding={8}
              onPress={consentNotice.declineAll}
              style={styles.answer}
            />
            <DSButton
              variant="secondary"
              label={texts.accept}
              horizontalPadding={8}
              onPress={consentNotice.acceptAll}
              style={styles.answer}
            />
          </View>
          <DSButton
            variant="lightOutlined"
            label={isChoosing ? texts.save : texts.choose}
            // Also for a double tap on "Let me choose": it would refuse everything. That has a button of its own.
            isDisabled={isChoosing && allowed.length === 0}
            onPress={isChoosing ? save : () => setChoosing(true)}
          />
        </Animated.View>
      </View>
    </ModalLayer>
  );
}

function stay(): void {}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: "flex-end", pointerEvents: "box-none" },
  sheet: {
    maxHeight: "90%",
    paddingHorizontal: 20,
    paddingTop: 24,
    gap: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: "white",
  },
  content: { gap: 12, paddingBottom: 8 },
  // Also around a purpose of two lines, under which its vendors stand.
  purpose: { paddingVertical: 12 },
  vendors: { marginLeft: 32, marginTop: -8 },
  answers: { flexDirection: "row", gap: 12 },
  answer: { flex: 1 },
});
