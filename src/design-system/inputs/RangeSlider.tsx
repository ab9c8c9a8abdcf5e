import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";

import { RangeKnob, type RangeKnobProps } from "./RangeKnob";
import { getPlace, hasChoice, placeLabels, type Knob } from "./rangeRules";

interface RangeSliderProps extends Pick<
  RangeKnobProps,
  "range" | "values" | "length" | "onHold" | "onChange" | "onEnd"
> {
  /** Stand above the knobs, and are read out as their values. */
  valueTexts: Record<Knob, string>;
  /** What each knob sets, for screen readers. */
  names: Record<Knob, string>;
  isLocked?: boolean;
}

/** Two knobs on one track. They are locked where there is nothing to choose. */
export function RangeSlider({ valueTexts, names, isLocked = false, ...slider }: RangeSliderProps) {
  const { values, range, length } = slider;
  const isStill = isLocked || !hasChoice(range);
  const lowerX = getPlace("lower", values, range) * length;
  const upperX = getPlace("upper", values, range) * length;
  const [lowerLabelX, upperLabelX] = placeLabels(
    { at: lowerX, width: estimateWidth(valueTexts.lower) },
    { at: upperX, width: estimateWidth(valueTexts.upper) },
    [-OVERHANG, length + OVERHANG],
  );
  return (
    <View style={[styles.slider, { width: length }]}>
      <View style={styles.track} />
      {!isStill && (
        <View style={[styles.track, styles.chosen, { left: lowerX, width: Math.max(0, upperX - lowerX) }]} />
      )}
      <Label text={valueTexts.lower} at={lowerLabelX} />
      <Label text={valueTexts.upper} at={upperLabelX} />
      <RangeKnob
        {...slider}
        isLocked={isStill}
        knob="lower"
        name={names.lower}
        valueText={valueTexts.lower}
      />
      <RangeKnob
        {...slider}
        isLocked={isStill}
        knob="upper"
        name={names.upper}
        valueText={valueTexts.upper}
      />
    </View>
  );
}

/** Its value is read out with the knob. */
function Label({ text, at }: { text: string; at: number }) {
  return (
    <View aria-hidden style={[styles.label, { left: at - LABEL_WIDTH / 2 }]}>
      <DSText typo="title7" numberOfLines={1}>
        {text}
      </DSText>
    </View>
  );
}

/** Of a label; close enough to keep two of them apart. */
const estimateWidth = (text: string): number => text.length * 7.5;

const LABEL_WIDTH = 140;
/** Labels may reach over the track's ends. */
const OVERHANG = 20;

const styles = StyleSheet.create({
  slider: { height: 62, alignSelf: "center" },
  track: {
    position: "absolute",
    bottom: 20,
    width: "100%",
    height: 4,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack10,
  },
  chosen: { backgroundColor: colors.purpleDawn },
  label: { position: "absolute", top: 0, width: LABEL_WIDTH, alignItems: "center" },
});
