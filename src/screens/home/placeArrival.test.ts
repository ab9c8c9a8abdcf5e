import { isHoldingSight, placeArrival } from "./placeArrival";

const SECTIONS = ["stay", "deals", "trending", "gifts"].map((name) => ({ name }));
const HEIGHTS = { trending: 400, gifts: 200 };

// The page shows 600 points at a time; the sections begin at 300.
test.each<[string, string, Record<string, number>, number, string]>([
  ["what it would push is in sight", "deals", HEIGHTS, 0, "stay trending deals gifts"],
  ["the first of all", "stay", { deals: 350, ...HEIGHTS }, 0, "deals stay trending gifts"],
  ["the guest sees the page's end", "deals", HEIGHTS, 250, "stay trending gifts deals"],
  ["its place lies above", "deals", HEIGHTS, 300, "stay deals trending gifts"],
  ["its place lies below", "gifts", { deals: 350, trending: 400 }, 0, "stay deals trending gifts"],
  ["nothing below it to push", "trending", { deals: 100 }, 0, "stay deals trending gifts"],
])("a late section: %s", (_, arriving, heights, top, expected) => {
  const placed = placeArrival(SECTIONS, arriving, heights, 300, { top, bottom: top + 600 });
  expect(placed.map(({ name }) => name).join(" ")).toBe(expected);
});

test.each([
  ["in sight, over what else is", 0, true],
  ["in sight, with nothing seen below it", -200, false],
  ["above", 650, false],
  ["below", -400, false],
])("an empty section %s", (_, top, expected) => {
  const heights = { deals: 350, ...HEIGHTS };
  expect(isHoldingSight(SECTIONS, "deals", heights, 300, { top, bottom: top + 700 })).toBe(expected);
});
