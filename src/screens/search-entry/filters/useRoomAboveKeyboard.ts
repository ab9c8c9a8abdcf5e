import { useRef } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";

/** Between the field and the list's faded edge. */
const SPACE_UNDER_FIELD = 32;

/** A list that gives up height to the keyboard, and then shows the field in use just above its new edge. */
export function useRoomAboveKeyboard() {
  const list = useRef<ScrollView>(null);
  const height = useRef(0);
  const fieldEnd = useRef<number>(undefined);
  return {
    list,
    followHeight: ({ nativeEvent }: LayoutChangeEvent) => {
      const next = nativeEvent.layout.height;
      const isLower = next < height.current;
      height.current = next;
      if (!isLower || fieldEnd.current === undefined) return;
      list.current?.scrollTo({ y: fieldEnd.current + SPACE_UNDER_FIELD - next, animated: false });
    },
    /** Where the field in use ends in the list; nothing when none is. */
    setFieldInUse: (end: number | undefined) => {
      fieldEnd.current = end;
    },
  };
}
