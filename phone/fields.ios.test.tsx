import { fireEvent, render, screen } from "@testing-library/react-native";

import { DSInput } from "@/design-system/inputs/DSInput";

test("no smart punctuation changes a password, whether it is hidden or shown", async () => {
  await render(<DSInput type="password" label="Password" testID="password" />);
  // Only this keyboard leaves ' and -- as they are, and it is chosen when the field is entered.
  const keyboard = () => screen.getByTestId("password_INPUT").props.keyboardType;
  expect(keyboard()).toBe("ascii-capable");
  await fireEvent.press(screen.getByRole("switch"));
  expect(screen.getByTestId("password_INPUT").props.secureTextEntry).toBe(false);
  expect(keyboard()).toBe("ascii-capable");
});
