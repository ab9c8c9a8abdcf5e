/**
 * A running profile of the guest: each action counts once a launch, the totals grow over launches and belong to the
 * device. Every counted action tells product analytics the new totals.
 */
import { productAnalytics } from "@/platform/product-analytics";
import { createPersistedStore } from "@/stores/persistedStore";

import {
  SCORING_ACTIONS,
  SCORING_WEIGHTS,
  SEGMENTS,
  type ScoringAction,
  type ScoringWeight,
  type Segment,
} from "./scoringActions";

interface SegmentScore {
  behaviorScoring: number;
  /** From bookings and from what the guest answered. */
  bookingScoring: number;
  scorableInteractionCount: number;
}

type Scoring = Record<Segment, SegmentScore>;

interface ScoringState {
  scoring: Scoring;
  /** Counted since the last reset. */
  actions: Record<ScoringAction, boolean>;
  markScoringActionAsDone: (action: ScoringAction) => void;
  /** Once at every start; the totals stay. */
  resetScoringAction: () => void;
}

const NO_SCORE: SegmentScore = { behaviorScoring: 0, bookingScoring: 0, scorableInteractionCount: 0 };
const NO_ACTIONS = Object.fromEntries(
  Object.keys(SCORING_ACTIONS).map((action) => [action, false]),
) as ScoringState["actions"];

function withWeight(score: SegmentScore, weight: ScoringWeight): SegmentScore {
  const total = weight === "booked" || weight === "usageAnswer" ? "bookingScoring" : "behaviorScoring";
  return {
    ...score,
    [total]: score[total] + SCORING_WEIGHTS[weight],
    scorableInteractionCount: score.scorableInteractionCount + 1,
  };
}

function withAction(scoring: Scoring, action: ScoringAction): Scoring {
  const weights: Partial<Record<Segment, ScoringWeight>> = SCORING_ACTIONS[action];
  const counted = { ...scoring };
  for (const segment of SEGMENTS) {
    const weight = weights[segment];
    if (weight) counted[segment] = withWeight(scoring[segment], weight);
  }
  return counted;
}

function sendTotals() {
  const { scoring } = useScoring.getState();
  const set: Record<string, number> = {};
  for (const segment of SEGMENTS) {
    set[`scoring.${segment}.behavior_scoring`] = scoring[segment].behaviorScoring;
    set[`scoring.${segment}.booking_scoring`] = scoring[segment].bookingScoring;
  }
  set["scoring.global.scorable_interaction_count"] = SEGMENTS.reduce(
    (sum, segment) => sum + scoring[segment].scorableInteractionCount,
    0,
  );
  productAnalytics.identify({ set });
}

export const useScoring = createPersistedStore<ScoringState>(
  { name: "scoring-storage", version: 0 },
  (set, get) => ({
    scoring: { leisure: NO_SCORE, work: NO_SCORE, discrete: NO_SCORE, travel: NO_SCORE },
    actions: NO_ACTIONS,
    markScoringActionAsDone: (action) => {
      if (get().actions[action]) return;
      set(({ scoring, actions }) => ({
        scoring: withAction(scoring, action),
        actions: { ...actions, [action]: true },
      }));
      // Until the stored totals are back, the ones at hand are too low.
      if (useScoring.isLoaded()) sendTotals();
      else void useScoring.whenLoaded.then(sendTotals);
    },
    resetScoringAction: () => set({ actions: NO_ACTIONS }),
  }),
);
