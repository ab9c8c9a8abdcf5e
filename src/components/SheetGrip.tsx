import { useBottomSheetGestureHandlers } from "@gorhom/bottom-sheet";
import type { ReactNode } from "react";
import { View, type StyleProp, type ViewStyle } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";

interface SheetGripProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What stands beside a sheet's list moves the sheet as its handle does, however far the list is scrolled. */
export function SheetGrip({ style, children }: SheetGripProps) {
  const { handlePanGestureHandler: handle } = useBottomSheetGestureHandlers();
  const pan = Gesture.Pan()
    .shouldCancelWhenOutside(false)
    .onStart(handle.handleOnStart)
    .onChange(handle.handleOnChange)
    .onEnd(handle.handleOnEnd)
    .onFinalize(handle.handleOnFinalize);
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
}
