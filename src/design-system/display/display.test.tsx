import { act, fireEvent, render, renderHook, screen } from "@testing-library/react";
import { AccessibilityInfo } from "react-native";

import { DSLink } from "./DSLink";
import { DSPrice } from "./DSPrice";
import { getPaginationShift } from "./paginationShift";
import { getReviewColorFromName } from "./personColors";
import { useReduceMotion } from "./useReduceMotion";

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
  const { rerender } = render(<DSLink label="guest@example.com" isOpen={false} onPress={onPress} />);
  fireEvent.click(screen.getByRole("button", { name: "guest@example.com", expanded: false }));
  expect(onPress).toHaveBeenCalledTimes(1);
  rerender(<DSLink label="guest@example.com" isOpen onPress={onPress} />);
  screen.getByRole("button", { expanded: true });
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

test("less motion, asked for while nothing moves, holds for what is drawn later", async () => {
  const listen = jest.spyOn(AccessibilityInfo, "addEventListener");
  const first = renderHook(useReduceMotion);
  expect(first.result.current).toBe(false);
  await act(async () => undefined);
  first.unmount();
  const tell = listen.mock.calls[0]![1] as unknown as (isReduced: boolean) => void;
  act(() => tell(true));
  expect(renderHook(useReduceMotion).result.current).toBe(true);
});
