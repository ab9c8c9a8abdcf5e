import {
  BottomSheetBackdrop,
  BottomSheetModal,
  useBottomSheetModal,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetModalProps,
} from "@gorhom/bottom-sheet";
import { useEffect, useRef, useState, type ReactNode, type Ref } from "react";
import { AccessibilityInfo, Platform, StyleSheet, View } from "react-native";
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
  children,
  ...sheet
}: BottomSliderModalProps) {
  const { top } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const { dismissAll } = useBottomSheetModal();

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
    >
      <SheetContent label={label} onShown={setIsOpen} onEscape={onDismiss}>
        {children}
      </SheetContent>
    </BottomSheetModal>
  );
}

interface SheetContentProps {
  label: string;
  /** From the moment the sheet begins to rise until it is gone. */
  onShown: (isShown: boolean) => void;
  /** The screen reader's gesture for going back. */
  onEscape?: () => void;
  children: ReactNode;
}

/** As long as the sheet takes to come. */
const RISE_MS = 400;

/** The kit draws it beside the screens: its name is heard while the screen that owns the sheet is out of sight. */
function SheetContent({ label, onShown, onEscape, children }: SheetContentProps) {
  const view = useRef<View>(null);
  useSpoken(label);
  useEffect(() => {
    onShown(true);
    return () => onShown(false);
  }, [onShown]);
  useEffect(() => {
    // An iPhone's screen reader stays where it is, although nothing there can be reached any more.
    if (Platform.OS !== "ios") return;
    const timer = setTimeout(() => {
      if (view.current) AccessibilityInfo.sendAccessibilityEvent(view.current, "focus");
    }, RISE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View ref={view} collapsable={false} onAccessibilityEscape={onEscape} style={styles.content}>
      {children}
    </View>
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
    // Screen readers pass over it, as over every backdrop: the sheet has a close control and a back gesture for them.
    <View aria-hidden={Platform.OS !== "web" || undefined} style={styles.backdrop}>
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        accessibilityLabel={formatMessage({ id: "common.close" })}
        accessibilityHint=""
      />
      {/* Or the second of two quick taps on what opened the sheet would close it. */}
      {!hasSettled && <View style={styles.cover} />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" },
  background: { pointerEvents: "none", backgroundColor: colors.pureCloud, borderRadius: 15 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: UNSEEN_GROUND },
  handle: { height: 20, alignItems: "center", justifyContent: "center" },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: colors.shadowBlack20 },
});
