import { moveKnob, chooseKnob, placeLabels } from "@/design-system/inputs/rangeRules";

import { createDraft, finishDraft, setDraftPrices } from "./draft";
import { getShownPrices, readPrice, toPriceFilter, toPriceRange, type Prices } from "./priceRules";

const euros = (amount: number) => ({
  amount: Math.round(amount * 100),
  subunitDivisor: 100,
  currency: "EUR",
});

test.each([
  [45, 149.4, { min: 45, max: 149 }],
  [45, 149.6, { min: 45, max: 150 }],
  [45.6, 45.6, { min: 45.6, max: 46 }],
  [45.3, 45.3, { min: 45.3, max: 45.3 }],
])("prices from %s to %s make the range %j", (min, max, range) => {
  expect(toPriceRange({ min: euros(min), max: euros(max) })).toEqual(range);
});

test("an answer without prices makes no range", () => {
  expect(toPriceRange(undefined)).toBeUndefined();
  expect(toPriceRange({ min: euros(4), max: null })).toBeUndefined();
});

const range = { min: 45, max: 150 };

test.each<[string, Prices, Prices]>([
  ["the ends are no filter", { lower: 45, upper: 150 }, {}],
  ["a maximum alone", { lower: 45, upper: 149 }, { upper: 149 }],
  ["a minimum alone", { lower: 46, upper: 150 }, { lower: 46 }],
  ["typed below the range", { lower: 20, upper: 400 }, { lower: 20 }],
  ["typed the wrong way round", { lower: 90, upper: 60 }, { lower: 90, upper: 60 }],
  ["emptied fields", { lower: undefined, upper: undefined }, { lower: 0 }],
  ["a maximum of nothing", { lower: 45, upper: 0 }, {}],
])("%s", (_case, prices, filter) => {
  expect(toPriceFilter(prices, range)).toEqual(filter);
});

test("what is typed stands over the search's prices, and counts without being confirmed", () => {
  const search = { lower: 60, upper: 99.6 };
  expect(getShownPrices(search, {}, range)).toEqual({ lower: 60, upper: 100 });
  expect(getShownPrices(search, { upper: undefined }, range)).toEqual({ lower: 60, upper: undefined });

  const draft = createDraft(search);
  expect(finishDraft(draft.getState())).toBe(search);
  draft.setState({ priceRange: range, typedPrices: { upper: readPrice("80,50 €") } });
  expect(finishDraft(draft.getState())).toMatchObject({ lower: 60, upper: 80 });
  draft.setState({ typedPrices: { upper: readPrice("٩٠") } });
  expect(finishDraft(draft.getState())).toMatchObject({ lower: 60, upper: 90 });
});

test("the price that the guest doesn't touch stays, also where the hotels now cost something else", () => {
  const draft = createDraft({ lower: 45, upper: 180 });
  draft.setState({ priceRange: range });
  setDraftPrices(draft, { lower: 70, upper: 180 });
  expect(draft.getState().params).toMatchObject({ lower: 70, upper: 180 });
  draft.setState({ priceRange: { min: 70, max: 300 } });
  setDraftPrices(draft, { lower: 70, upper: 200 });
  expect(draft.getState().params).toMatchObject({ lower: 70, upper: 200 });
  draft.setState({ priceRange: { min: 70, max: 150 }, typedPrices: { lower: 90 } });
  expect(finishDraft(draft.getState())).toMatchObject({ lower: 90, upper: 200 });
});

describe("the slider", () => {
  const odd = { min: 45.3, max: 149 };

  test("reaches both ends, and its knobs don't pass each other", () => {
    const values = { lower: 60, upper: 100 };
    expect(moveKnob(values, "lower", -20, odd)).toEqual({ lower: 45.3, upper: 100 });
    expect(moveKnob(values, "upper", 500, odd)).toEqual({ lower: 60, upper: 149 });
    expect(moveKnob(values, "lower", 120.4, odd)).toEqual({ lower: 100, upper: 100 });
    expect(moveKnob(values, "upper", 70.6, odd)).toEqual({ lower: 60, upper: 71 });
  });

  test.each([
    ["at the far end, to the left", { lower: 149, upper: 149 }, -3, "lower"],
    ["at the near end, to the right", { lower: 45.3, upper: 45.3 }, 3, "upper"],
    ["apart", { lower: 60, upper: 61 }, -3, "upper"],
  ])("two knobs %s", (_case, values, movement, knob) => {
    expect(chooseKnob("upper", values, odd, movement)).toBe(knob);
  });

  test.each([
    ["far apart, and within the screen", 0, 300, [5, 295]],
    ["close", 100, 110, [76, 134]],
    ["both at the far end", 300, 300, [237, 295]],
    ["both at the near end", 0, 0, [5, 63]],
  ])("labels %s", (_case, lower, upper, places) => {
    const bounds: [number, number] = [-20, 320];
    expect(placeLabels({ at: lower, width: 50 }, { at: upper, width: 50 }, bounds)).toEqual(places);
  });
});
