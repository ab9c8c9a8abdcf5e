import { fireEvent, render, screen } from "@testing-library/react";

import { getButtonColors, type ButtonState } from "./buttonColors";
import type { ButtonVariant } from "./buttonVariants";
import { DSButton } from "./DSButton";

const cases: [
  ButtonVariant,
  Partial<ButtonState>,
  fill: string | undefined,
  border: string | undefined,
  content: string,
][] = [
  ["primary", {}, "#FFC536 #FFAF36", undefined, "shadowBlack"],
  ["primary", { isActive: true }, "#FFC536 #FFC536", undefined, "shadowBlack"],
  ["primary", { isInactive: true }, "#A9A9AE #A9A9AE", undefined, "pureCloud"],
  ["primary", { isInactive: true, isDisabled: true }, "#FFC536 #FFAF36", undefined, "pureCloud"],
  ["secondary", { isInactive: true }, "#292935 #292935", undefined, "pureCloud"],
  ["outlined", { isActive: true, isInactive: true }, "#F9F9F9 #F9F9F9", "shadowBlack", "shadowBlack"],
  ["content", { isActive: true }, undefined, undefined, "purpleDawn"],
  ["content", { isActive: true, isDisabled: true }, undefined, undefined, "shadowBlack20"],
  ["dropdown", { isInactive: true }, undefined, "shadowBlack40", "shadowBlack40"],
];

test.each(cases)("%s with %j is drawn with %s, %s, %s", (variant, state, fill, border, content) => {
  const colors = getButtonColors(variant, {
    isDisabled: false,
    isActive: false,
    isInactive: false,
    ...state,
  });
  expect({ ...colors, background: colors.background?.join(" ") }).toEqual({
    background: fill,
    border,
    content,
  });
});

test.each([
  [{}, 1],
  [{ isLoading: true }, 1],
  [{ isLoading: true, isDisabled: true }, 0],
  [{ isInactive: true }, 0],
])("with %j a press acts %i times", (state, times) => {
  const onPress = jest.fn();
  render(<DSButton label="Book" onPress={onPress} {...state} />);
  fireEvent.click(screen.getByRole("button", { name: "Book" }));
  expect(onPress).toHaveBeenCalledTimes(times);
});
