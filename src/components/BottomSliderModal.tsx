import {
  BottomSheetBackdrop,
  BottomSheetModal,
  useBottomSheetModal,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetModalProps,
} from "@gorhom/bottom-sheet";
import { useEffect, useState, type ReactNode, type Ref } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { subscribeToBack } from "@/design-system/modals/backPresses";
import { addSheet, topLayer, useLayerStack } from "@/design-system/modals/layerStack";
import { UNSEEN_GROUND } from "@/design-system/modals/unseenGround";
import { useHasSettled } from "@/design-system/modals/useHasSettled";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface BottomSliderModalProps extends Omit<BottomSheetModalProps, "children" | "onChange"> {
  /** Presents and dismisses the sheet. */
  ref?: Ref<BottomSheetModal>;
  /** What the sheet is for. */
  label: string;
  useBackdrop?: boolean;
  children: ReactNode;
}

/** A sheet that slides up over the whole app and that a finger can throw down again. */
export function BottomSliderModal({
  label,
  useBackdrop: hasBackdrop = false,
  onDismiss,
  ...sheet
}: BottomSliderModalProps) {
  const { top } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const { dismissAll } = useBottomSheetModal();
  useSpoken(isOpen && label);

  useEffect(() => addSheet(dismissAll, isOpen), [dismissAll, isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    return subscribeToBack(() => {
      // Alerts lie over the sheet, whichever of them asked for the back button last.
      if (topLayer(useLayerStack.getState())) return false;
      onDismiss?.();
      return true;
    });
  }, [isOpen, onDismiss]);

  return (
    <BottomSheetModal
      topInset={top}
      handleComponent={BottomSliderHandle}
      // As one element it would keep its content from screen readers.
      accessible={false}
      // Without these it is a slider named "Bottom Sheet", in every language.
      accessibilityLabel=""
      accessibilityRole="none"
      backgroundComponent={SliderBackground}
      enablePanDownToClose
      backdropComponent={hasBackdrop ? SliderBackdrop : undefined}
      onDismiss={onDismiss}
      {...sheet}
      onChange={(index) => setIsOpen(index >= 0)}
    />
  );
}

export function BottomSliderHandle() {
  return (
    <View style={styles.handle}>
      <View style={styles.bar} />
    </View>
  );
}

/** The kit's own one is a second slider to screen readers. */
const SliderBackground = ({ style }: BottomSheetBackgroundProps) => (
  <View style={[style, styles.background]} />
);

function SliderBackdrop(props: BottomSheetBackdropProps) {
  const { formatMessage } = useIntl();
  const hasSettled = useHasSettled(true);
  return (
    <>
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        accessibilityLabel={formatMessage({ id: "common.close" })}
        accessibilityHint=""
      />
      {/* Or the second of two quick taps on what opened the sheet would close it. */}
      {!hasSettled && <View style={styles.cover} />}
    </>
  );
}

const styles = StyleSheet.create({
  background: { pointerEvents: "none", backgroundColor: colors.pureCloud, borderRadius: 15 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: UNSEEN_GROUND },
  handle: { height: 20, alignItems: "center", justifyContent: "center" },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: colors.shadowBlack20 },
});
