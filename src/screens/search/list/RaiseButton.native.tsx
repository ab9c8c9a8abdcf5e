import { useBottomSheet } from "@gorhom/bottom-sheet";
import { useState } from "react";
import { Platform, View } from "react-native";
import { useAnimatedReaction } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";

import { useIntl } from "@/i18n/intl";

import type { RaiseButtonProps } from "./RaiseButton.types";
import { isFullHeight } from "./sheetPlace";

/** Android's name for a press by a screen reader or a switch. iPhones would offer it as an action of its own. */
const PRESS = Platform.OS === "android" ? [{ name: "activate" }] : undefined;

/**
 * The sheet's handle, for those who can't drag it: raises the sheet to the height at which its list scrolls. A finger
 * finds a handle.
 */
export function RaiseButton({ sheetIndex, style, children }: RaiseButtonProps) {
  const { formatMessage } = useIntl();
  const { expand } = useBottomSheet();
  const [isRaised, setRaised] = useState(false);
  useAnimatedReaction(
    () => isFullHeight(sheetIndex.get()),
    (isFull, wasFull) => {
      if (isFull !== wasFull) scheduleOnRN(setRaised, isFull);
    },
  );

  if (isRaised) return <View style={style}>{children}</View>;
  return (
    <View
      key="button"
      accessible
      role="button"
      aria-label={formatMessage({ id: "common.list" })}
      accessibilityActions={PRESS}
      onAccessibilityAction={() => expand()}
      onAccessibilityTap={() => expand()}
      style={style}
    >
      {children}
    </View>
  );
}
