import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { useState } from "react";
import { useForm, type FieldErrors } from "react-hook-form";

import { renderWithModals } from "@/design-system/modals/testing";

import { DSControlledInput } from "./DSControlledInput";
import { DSControlledPhoneInput } from "./DSControlledPhoneInput";
import {
  fitToPhoneMask,
  formatTypedNumber,
  getCountriesPhoneNumbers,
  getPhoneMask,
  searchCountries,
  validatePhoneNumber,
} from "./phoneNumbers";
import { QuantityStepper } from "./QuantityStepper";

interface Values {
  name: string;
  phone: string;
}

function Form() {
  const [country, setCountry] = useState("FR");
  const { control, formState, getFieldState } = useForm<Values>({
    defaultValues: { name: "", phone: "" },
    mode: "onTouched",
    resolver: (values) => {
      const errors: FieldErrors<Values> = {};
      if (!values.name) errors.name = { type: "required", message: "Name missing" };
      if (!validatePhoneNumber(values.phone, country))
        errors.phone = { type: "phone", message: "Not a number" };
      return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
    },
  });
  const leftFields = (["name", "phone"] as const).filter((name) => getFieldState(name, formState).isTouched);
  return (
    <>
      <DSControlledInput control={control} name="name" label="Name" testID="NAME" />
      <DSControlledPhoneInput
        control={control}
        name="phone"
        label="Phone"
        testID="PHONE"
        selectedCountry={country}
        onSelectCountry={setCountry}
      />
      <output>{leftFields.join()}</output>
    </>
  );
}

test("a bound form marks the fields that were left and shows their errors, but none for an empty phone field", async () => {
  renderWithModals(<Form />);
  fireEvent.blur(screen.getByRole("textbox", { name: "Name" }));
  await screen.findByText("Name missing");
  fireEvent.blur(screen.getByRole("textbox", { name: "Phone" }));
  await waitFor(() => expect(screen.getByRole("status").textContent).toBe("name,phone"));
  expect(screen.queryByText("Not a number")).toBeNull();

  fireEvent.change(screen.getByTestId("PHONE"), { target: { value: "0" } });
  await screen.findByText("Not a number");
});

test("a number typed for France is refitted and checked for another country", async () => {
  renderWithModals(<Form />);
  const phone = screen.getByTestId<HTMLInputElement>("PHONE");
  fireEvent.change(phone, { target: { value: "0612345678" } });
  fireEvent.blur(phone);
  expect(phone.value).toBe("06 12 34 56 78");

  fireEvent.click(screen.getByRole("button", { name: "France (+33)" }));
  fireEvent.change(await screen.findByPlaceholderText("France, +33, ..."), { target: { value: "norw" } });
  fireEvent.click(await screen.findByText("Norway (+47)"));

  await waitFor(() => expect(phone.value).toBe("061 23 456"));
  await screen.findByText("Not a number");
});

test("a digit typed into the middle of a number leaves the caret behind it", async () => {
  renderWithModals(<Form />);
  const phone = screen.getByTestId<HTMLInputElement>("PHONE");
  fireEvent.change(phone, { target: { value: "0623456789" } });
  fireEvent.change(phone, { target: { value: "06 923 45 67 8", selectionStart: 4, selectionEnd: 4 } });
  expect(phone.value).toBe("06 92 34 56 78");
  await waitFor(() => expect(phone.selectionStart).toBe(4));
});

test.each([
  ["123", "9-9", "1-2"],
  ["12 345", "999-999", "12 345"],
  ["(12) 34", "99 99 99", "(12) 34"],
  ["12", "", ""],
])("fits %s to the mask %s", (value, mask, fitted) => expect(fitToPhoneMask(value, mask)).toBe(fitted));

test.each([
  ["06123", "FR", "06 12 3"],
  ["+33 6 12 34 56 78", "FR", "06 12 34 56 78"],
  ["+12015550123", "US", "(201) 555-0123"],
  ["015112345678", "DE", "01511 2345678"],
  ["٠٦١٢٣", "FR", "06 12 3"],
])("writes %s typed for %s as %s", (typed, country, written) => {
  expect(formatTypedNumber(typed, country)).toBe(written);
});

test("countries without a mask write numbers as France does, and France is found by name, code and prefix", () => {
  expect(getPhoneMask("AQ")).toBe(getPhoneMask("FR"));
  for (const text of ["france", "+33", "33", "fr"]) {
    expect(searchCountries(getCountriesPhoneNumbers(), text).map((entry) => entry.countryCode)).toContain(
      "FR",
    );
  }
});

test("a stepper stops at its bounds, and while it is disabled", () => {
  const onChange = jest.fn();
  const changes = (properties: { value: number; isDisabled?: boolean }) => {
    const { container, unmount } = render(
      <QuantityStepper min={1} max={3} onChange={onChange} testID="COUNT" {...properties} />,
    );
    for (const button of container.querySelectorAll("[role=button]")) fireEvent.click(button);
    unmount();
    return onChange.mock.calls.splice(0).flat();
  };
  expect(changes({ value: 1 })).toEqual([2]);
  expect(changes({ value: 2 })).toEqual([1, 3]);
  expect(changes({ value: 3 })).toEqual([2]);
  expect(changes({ value: 2, isDisabled: true })).toEqual([]);
});
