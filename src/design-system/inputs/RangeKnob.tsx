import { useRef } from "react";
import {
  Platform,
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type ViewStyle,
} from "react-native";

import { colors } from "@/design-system/theme/tokens";

import {
  chooseKnob,
  getKeyMovement,
  getPlace,
  getStride,
  moveKnob,
  type Knob,
  type Range,
  type RangeValues,
} from "./rangeRules";

export interface RangeKnobProps {
  knob: Knob;
  range: Range;
  values: RangeValues;
  /** Of the track, in points. */
  length: number;
  isLocked: boolean;
  /** What it sets, and its value in words. */
  name: string;
  valueText: string;
  /** A finger takes hold of a knob, or lets go. On iPhones, what scrolls around it has to stand still meanwhile. */
  onHold?: (isHeld: boolean) => void;
  /** While a knob moves. */
  onChange: (values: RangeValues) => void;
  /** When it has come to rest. */
  onEnd: (values: RangeValues) => void;
}

interface Drag {
  /** Known from the first movement on. */
  knob?: Knob;
  fromX: number;
  from: RangeValues;
  reached: RangeValues;
}

interface KeyPress {
  nativeEvent: { key: string };
  preventDefault(): void;
}

declare module "react-native" {
  /** The system has them, its types don't. */
  interface ViewProps {
    onKeyDown?: (event: KeyPress) => void;
    onKeyUp?: (event: KeyPress) => void;
  }
}

/** Follows a finger, the arrow keys, and the swipes of a screen reader's user. */
export function RangeKnob(props: RangeKnobProps) {
  const { knob, range, values, length, isLocked, name, valueText, onHold, onChange, onEnd } = props;
  const drag = useRef<Drag>(null);
  const keyed = useRef<RangeValues>(null);

  function startDrag(event: GestureResponderEvent): boolean {
    drag.current = { fromX: event.nativeEvent.pageX, from: values, reached: values };
    onHold?.(true);
    // Or Android's page scrolls with the first slant movement, and takes the touch away.
    return true;
  }

  function moveDrag(event: GestureResponderEvent) {
    const held = drag.current;
    const movement = event.nativeEvent.pageX - (held?.fromX ?? 0);
    if (!held || movement === 0) return;
    held.knob ??= chooseKnob(knob, held.from, range, movement);
    const place = getPlace(held.knob, held.from, range) + movement / length;
    held.reached = moveKnob(held.from, held.knob, range.min + place * (range.max - range.min), range);
    onChange(held.reached);
  }

  function endDrag() {
    if (drag.current?.knob) onEnd(drag.current.reached);
    drag.current = null;
    onHold?.(false);
  }

  function pressKey(event: KeyPress) {
    const by = isLocked ? undefined : getKeyMovement(event.nativeEvent.key, range);
    if (by === undefined) return;
    // Or the page scrolls.
    event.preventDefault();
    keyed.current = moveKnob(values, knob, values[knob] + by, range);
    onChange(keyed.current);
  }

  function endKeys() {
    if (keyed.current) onEnd(keyed.current);
    keyed.current = null;
  }

  function swipe({ nativeEvent }: AccessibilityActionEvent) {
    const by = nativeEvent.actionName === "increment" ? getStride(range) : -getStride(range);
    onEnd(moveKnob(values, knob, values[knob] + by, range));
  }

  return (
    <View
      // As a "slider", iPhones let nobody adjust it.
      accessibilityRole="adjustable"
      accessible
      tabIndex={isLocked ? -1 : 0}
      aria-label={name}
      aria-disabled={isLocked}
      aria-valuemin={range.min}
      aria-valuemax={range.max}
      aria-valuenow={values[knob]}
      aria-valuetext={valueText}
      accessibilityActions={isLocked ? [] : ACTIONS}
      onAccessibilityAction={isLocked ? undefined : swipe}
      onKeyDown={pressKey}
      onKeyUp={endKeys}
      onBlur={endKeys}
      onStartShouldSetResponder={() => !isLocked}
      onResponderTerminationRequest={() => false}
      onResponderGrant={startDrag}
      onResponderMove={moveDrag}
      onResponderRelease={endDrag}
      onResponderTerminate={endDrag}
      style={[styles.area, { left: getPlace(knob, values, range) * length - AREA / 2 }]}
    >
      <View style={[styles.knob, isLocked && styles.lockedKnob]} />
    </View>
  );
}

/** Android's names for the swipes. iPhones need none, and would offer these as actions beside them. */
const ACTIONS = Platform.OS === "android" ? [{ name: "increment" }, { name: "decrement" }] : undefined;

const SIZE = 20;
/** As large as a fingertip. */
const AREA = 44;

const styles = StyleSheet.create({
  area: {
    position: "absolute",
    bottom: 0,
    width: AREA,
    height: AREA,
    borderRadius: AREA / 2,
    alignItems: "center",
    justifyContent: "center",
    cursor: "pointer",
    userSelect: "none",
    // In a browser a finger that moves sideways moves the knob, not the page.
    touchAction: "pan-y",
  } as ViewStyle,
  knob: {
    width: SIZE,
    height: SIZE,
    borderWidth: 2,
    borderColor: colors.purpleDawn,
    borderRadius: SIZE / 2,
    backgroundColor: colors.pureCloud,
  },
  lockedKnob: { borderColor: colors.shadowBlack20 },
});
