/** Where the two knobs of a range slider can go, and where their labels have room. */
export interface Range {
  min: number;
  max: number;
}

export type Knob = "lower" | "upper";
export type RangeValues = Record<Knob, number>;

const clamp = (value: number, { min, max }: Range): number => Math.min(max, Math.max(min, value));

/** Whether there is a whole step between the ends. */
export const hasChoice = ({ min, max }: Range): boolean => max - min >= 1;

/** In whole steps; the ends are reached also where they are no whole numbers. The knobs don't pass each other. */
export function moveKnob(values: RangeValues, knob: Knob, to: number, range: Range): RangeValues {
  const value = clamp(Math.round(to), range);
  return knob === "lower"
    ? { ...values, lower: Math.min(value, clamp(values.upper, range)) }
    : { ...values, upper: Math.max(value, clamp(values.lower, range)) };
}

/** Of two knobs in one place the finger takes the one that can follow it. */
export function chooseKnob(grabbed: Knob, values: RangeValues, range: Range, movement: number): Knob {
  if (clamp(values.lower, range) < clamp(values.upper, range)) return grabbed;
  return movement < 0 ? "lower" : "upper";
}

/** From 0 to 1. Without a range to choose from the knobs stand at the ends. */
export function getPlace(knob: Knob, values: RangeValues, range: Range): number {
  if (!hasChoice(range)) return knob === "lower" ? 0 : 1;
  return (clamp(values[knob], range) - range.min) / (range.max - range.min);
}

/** What one press or swipe moves for guests who can't drag: about a tenth of the way. */
export const getStride = ({ min, max }: Range): number => Math.max(1, Math.round((max - min) / 10));

interface Label {
  /** Its middle, if it had the room. */
  at: number;
  width: number;
}

const GAP = 8;

/** The middles of the two labels, moved apart where they would overlap, and kept between `from` and `to`. */
export function placeLabels(lower: Label, upper: Label, [from, to]: [number, number]): [number, number] {
  const distance = (lower.width + upper.width) / 2 + GAP;
  const lack = Math.max(0, distance - (upper.at - lower.at));
  const first = Math.max(from + lower.width / 2, lower.at - lack / 2);
  const second = Math.min(to - upper.width / 2, Math.max(upper.at + lack / 2, first + distance));
  return [Math.min(first, second - distance), second];
}

/** How far a key moves a knob; nothing for the other keys. */
export function getKeyMovement(key: string, range: Range): number | undefined {
  switch (key) {
    case "ArrowRight":
    case "ArrowUp":
      return 1;
    case "ArrowLeft":
    case "ArrowDown":
      return -1;
    case "PageUp":
      return getStride(range);
    case "PageDown":
      return -getStride(range);
    case "Home":
      return range.min - range.max;
    case "End":
      return range.max - range.min;
    default:
      return undefined;
  }
}
