import type { ScoringAction } from "./scoringActions";

const mockIdentify = jest.fn();
jest.mock("@/platform/product-analytics", () => ({
  productAnalytics: { identify: (changes: unknown) => mockIdentify(changes) },
}));

/** A launch of the app on the device that the launch before it left behind. */
function launch() {
  jest.resetModules();
  mockIdentify.mockClear();
  return (require("./useScoring") as typeof import("./useScoring")).useScoring;
}

/** The properties of the last call, without those that are 0. */
const lastTotals = () =>
  Object.entries(mockIdentify.mock.lastCall?.[0].set ?? {}).filter(([, value]) => value !== 0);

beforeEach(() => localStorage.clear());

test.each<[ScoringAction, [string, number][]]>([
  [
    "hasClickedHotelCardMap",
    [
      ["scoring.leisure.behavior_scoring", -0.25],
      ["scoring.work.behavior_scoring", -1],
      ["scoring.discrete.behavior_scoring", 0.5],
      ["scoring.travel.behavior_scoring", -0.5],
      ["scoring.global.scorable_interaction_count", 4],
    ],
  ],
  [
    "hasFilledBookingReasonWork",
    [
      ["scoring.work.booking_scoring", 3],
      ["scoring.global.scorable_interaction_count", 1],
    ],
  ],
])("%s counts once a launch", async (action, totals) => {
  const useScoring = launch();
  await useScoring.whenLoaded;
  useScoring.getState().markScoringActionAsDone(action);
  useScoring.getState().markScoringActionAsDone(action);
  expect(mockIdentify).toHaveBeenCalledTimes(1);
  expect(lastTotals()).toEqual(totals);
});

test("adds to the totals of earlier launches, also before these are read back", async () => {
  const first = launch();
  await first.whenLoaded;
  first.getState().markScoringActionAsDone("hasLogged");
  await new Promise((resolve) => setTimeout(resolve));

  const second = launch();
  second.getState().resetScoringAction();
  second.getState().markScoringActionAsDone("hasLogged");
  await second.whenLoaded;
  second.getState().markScoringActionAsDone("hasLogged");
  expect(mockIdentify).toHaveBeenCalledTimes(1);
  expect(lastTotals()).toEqual([
    ["scoring.work.behavior_scoring", 0.5],
    ["scoring.discrete.behavior_scoring", 0.5],
    ["scoring.travel.behavior_scoring", 0.5],
    ["scoring.global.scorable_interaction_count", 6],
  ]);
});
