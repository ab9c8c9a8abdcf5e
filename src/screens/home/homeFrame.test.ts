import { followHome, openHome, type HomeEvent, type HomeFrame, type Places } from "./homeFrame";

const ALL = [
  { name: "stay" },
  { name: "deals", Skeleton: true },
  { name: "trending", Skeleton: true },
  { name: "gifts" },
];
type Step = HomeEvent | string;

/** "deals" has something to show, "-deals" has nothing, "?deals" is waiting. */
function toEvent(step: Step): HomeEvent {
  if (typeof step !== "string") return step;
  const name = step.replace(/^[-?]/, "");
  return { type: "report", name, isReady: !step.startsWith("?"), hasContent: step === name };
}

/** The sections as they stand, "…" after an outline and "x" after one that closes. */
function draw({ isCovered, sections, outlined, closing, filled }: HomeFrame<(typeof ALL)[number]>): string {
  const shown = sections.flatMap(({ name }) => {
    if (outlined.includes(name)) return [`${name}${closing.includes(name) ? "x" : "…"}`];
    return filled.includes(name) ? [name] : [];
  });
  return `${isCovered ? "covered: " : ""}${shown.join(" ")}`;
}

const LATE: Step = { type: "waitedLongEnough" };
const READ: Step = { type: "isBeingRead" };
const LEFT: Step = { type: "left" };
const CLOSED: Step = { type: "closed", name: "deals" };
/** Everything but the deals has answered when the page's skeleton goes. */
const WITHOUT_DEALS = ["-stay", "trending", "gifts", LATE, READ];

test.each<[string, number, Step[], string]>([
  ["waits for every section", 0, ["stay", "deals", "trending"], "covered: stay deals trending"],
  ["opens with the last answer", 0, ["stay", "deals", "trending", "-gifts"], "stay deals trending"],
  ["stays open when one loads anew", 0, ["stay", "-deals", "trending", "gifts", "?stay"], "trending gifts"],
  ["keeps the place of late ones in outline", 0, ["trending", LATE], "deals… trending"],
  ["puts a late one into its outline", 0, [...WITHOUT_DEALS, "deals"], "deals trending gifts"],
  ["closes an outline to which nothing came", 0, [...WITHOUT_DEALS, "-deals"], "dealsx trending gifts"],
  ["… which is gone then", 0, [...WITHOUT_DEALS, "-deals", CLOSED], "trending gifts"],
  [
    "… but not when it came in the end",
    0,
    [...WITHOUT_DEALS, "-deals", "deals", CLOSED],
    "deals trending gifts",
  ],
  ["… nor when it loads again", 0, [...WITHOUT_DEALS, "-deals", "?deals", CLOSED], "deals… trending gifts"],
  ["drops an empty outline out of sight at once", 900, [...WITHOUT_DEALS, "-deals"], "trending gifts"],
  [
    "puts what nobody expected where it pushes nothing",
    0,
    [...WITHOUT_DEALS, "stay"],
    "deals… trending stay gifts",
  ],
  [
    "gives it its own place once the guest has left",
    0,
    [...WITHOUT_DEALS, "stay", LEFT],
    "stay deals… trending gifts",
  ],
  ["… unless they had scrolled", 20, [...WITHOUT_DEALS, "stay", LEFT], "deals… trending stay gifts"],
])("%s", (_, top, steps, expected) => {
  const heights = { deals: 350, trending: 400, gifts: 200 };
  const places: Places = [heights, 300, { top, bottom: top + 800 }];
  const end = steps.reduce((frame, step) => followHome(frame, toEvent(step), ALL, places), openHome(ALL));
  expect(draw(end)).toBe(expected);
});
