/** The times of day at which hotels let their rooms, alone and in the sets that a hotel offers. */
import type { RatePlanDTO } from "@/api/schemas/offers";

export interface Slot {
  start: string;
  end: string;
  type: RatePlanDTO["type"];
  /** Against a stay of six hours around noon. */
  price: number;
  /** Sliding stays: the guest arrives when he likes within the slot and stays this many minutes. */
  durations?: number[];
}

const EARLY: Slot = { start: "06:00", end: "11:00", type: "zelmor.early", price: 0.74 };
const MORNING: Slot = { start: "08:00", end: "13:00", type: "zelmor.zelmor_am", price: 0.84 };
const DAY: Slot = { start: "10:00", end: "16:00", type: "zelmor.day", price: 1 };
const NOON: Slot = { start: "11:00", end: "15:00", type: "zelmor.day", price: 0.86 };
const AFTERNOON: Slot = { start: "12:00", end: "18:00", type: "zelmor.day", price: 1.02 };
const TEATIME: Slot = { start: "14:00", end: "18:00", type: "zelmor.zelmor_pm", price: 0.88 };
const EVENING: Slot = { start: "17:00", end: "22:00", type: "zelmor.late_break", price: 0.94 };
const WHOLE_DAY: Slot = { start: "09:00", end: "18:00", type: "zelmor.day", price: 1.24 };
const SLIDING: Slot = { start: "09:00", end: "20:00", type: "zelmor.day", price: 0.9, durations: [180, 240] };
const SLIDING_LONG: Slot = {
  start: "10:00",
  end: "22:00",
  type: "zelmor.day",
  price: 0.95,
  durations: [180, 270, 360],
};
const SLIDING_NIGHT: Slot = {
  start: "20:00",
  end: "02:00",
  type: "zelmor.late_break",
  price: 0.85,
  durations: [180],
};

export const SLOTS = {
  one: [DAY],
  two: [NOON, AFTERNOON],
  three: [MORNING, DAY, TEATIME],
  four: [MORNING, NOON, TEATIME, EVENING],
  five: [EARLY, MORNING, DAY, TEATIME, EVENING],
  sliding: [SLIDING],
  slidingAndFixed: [DAY, SLIDING_LONG],
  slidingOverMidnight: [TEATIME, SLIDING_NIGHT],
} satisfies Record<string, Slot[]>;

/** What hotels without a case of their own offer; doubled entries are frequent. */
export const USUAL_SLOTS: Slot[][] = [
  SLOTS.one,
  SLOTS.two,
  SLOTS.two,
  [DAY, EVENING],
  [WHOLE_DAY],
  [MORNING, AFTERNOON],
  SLOTS.three,
  SLOTS.three,
  [NOON, TEATIME, EVENING],
  [DAY, AFTERNOON, EVENING],
  SLOTS.four,
  SLOTS.five,
  SLOTS.sliding,
  SLOTS.slidingAndFixed,
];
