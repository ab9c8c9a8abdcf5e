import { fireEvent, render, screen } from "@testing-library/react-native";

import { DSInput } from "@/design-system/inputs/DSInput";
import { DSPhoneInput } from "@/design-system/inputs/DSPhoneInput";
import { createFormatter } from "@/i18n/formatter";
import { FormatterProvider } from "@/i18n/intl";
import { trMessages } from "@/i18n/messages/tr";

jest.mock("@/design-system/inputs/CountryPicker", () => ({ CountryPicker: () => null }));

test("no smart punctuation changes a password, whether it is hidden or shown", async () => {
  await render(<DSInput type="password" label="Password" testID="password" />);
  // Only this keyboard leaves ' and -- as they are, and it is chosen when the field is entered.
  const keyboard = () => screen.getByTestId("password_INPUT").props.keyboardType;
  expect(keyboard()).toBe("ascii-capable");
  await fireEvent.press(screen.getByRole("switch"));
  expect(screen.getByTestId("password_INPUT").props.secureTextEntry).toBe(false);
  expect(keyboard()).toBe("ascii-capable");
});

test("the key above a keyboard for numbers speaks the guest's language", async () => {
  await render(
    <FormatterProvider value={createFormatter("tr", trMessages)}>
      <DSInput testID="code" keyboardType="number-pad" />
      <DSPhoneInput testID="phone" returnKeyType="next" selectedCountry="TR" onSelectCountry={() => {}} />
    </FormatterProvider>,
  );
  const keys = ["code_INPUT", "phone"].map(
    (id) => screen.getByTestId(id).props.inputAccessoryViewButtonLabel,
  );
  expect(keys).toEqual(["Tamam", "Tamam"]);
});
