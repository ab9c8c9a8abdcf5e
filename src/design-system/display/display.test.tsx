import { fireEvent, render, screen } from "@testing-library/react";

import { DSLink } from "./DSLink";
import { DSPrice } from "./DSPrice";
import { getPaginationShift } from "./paginationShift";
import { getReviewColorFromName } from "./personColors";

const euros = (amount: number) => ({ amount: amount * 100, subunitDivisor: 100, currency: "EUR" as const });

test.each([
  [undefined, null],
  ["19", null],
  ["20", "-20%"],
  ["-35", "-35%"],
])("a discount of %s is shown as %s, and only then the price before it", (discountPercentage, badge) => {
  render(<DSPrice price={euros(79)} subprice={euros(99)} discountPercentage={discountPercentage} />);
  expect(screen.getByText("€79")).toBeTruthy();
  expect(screen.queryByText(/%/)?.textContent ?? null).toBe(badge);
  expect(screen.queryByText(/^€99 /) !== null).toBe(badge !== null);
});

test.each([
  [10, 0, 0],
  [10, 2, 0],
  [10, 5, 36],
  [10, 8, 72],
  [10, 9, 72],
  [3, 2, 0],
])("the row of %i dots at %i is moved by %i", (length, index, shift) => {
  expect(getPaginationShift(length, index)).toBe(shift);
});

test("a link that opens something tells whether it is open, and shows a finished text unchanged", () => {
  const onPress = jest.fn();
  render(<DSLink label="guest@example.com" isActivable onPress={onPress} />);
  const link = screen.getByRole("button", { name: "guest@example.com", expanded: false });
  fireEvent.click(link);
  expect(screen.getByRole("button", { expanded: true })).toBeTruthy();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ["abc", "#F4A459"],
  ["ABC", "#F4A459"],
  ["a", "#D06B42"],
  // Counts the first half of a character that takes two.
  ["😀", "#D06B42"],
  ["", "#D9D9D9"],
  ["Anonyme", "#D9D9D9"],
  [undefined, "#D9D9D9"],
])("the colours of %s begin with %s", (name, color) => {
  expect(getReviewColorFromName(name)[0]).toBe(color);
});
