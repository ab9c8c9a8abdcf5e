import { useIsInSight } from "./Sight";
import { useSpeech } from "./useSpeech";
import type { Spoken, SpokenProps, Urgency } from "./useSpoken.types";

const NOTHING: SpokenProps = {};

/** No role makes a phone speak, and live regions are Android's alone. */
export function useSpoken(text: Spoken, _urgency?: Urgency): SpokenProps {
  useSpeech(text, useIsInSight());
  return NOTHING;
}
