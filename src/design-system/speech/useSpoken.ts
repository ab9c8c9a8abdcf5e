import type { Spoken, SpokenProps, Urgency } from "./useSpoken.types";

const ELEMENTS = { alert: { role: "alert" }, polite: { "aria-live": "polite" } } as const;

/**
 * For a text that guests have to hear when it appears or changes, wherever they are on the screen. Browsers speak what
 * stands in the element that takes these props; phones speak the text given here.
 */
export function useSpoken(_text: Spoken, urgency: Urgency = "alert"): SpokenProps {
  return ELEMENTS[urgency];
}
