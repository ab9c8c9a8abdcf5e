import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import type { CountryCode } from "libphonenumber-js";
import examples from "libphonenumber-js/mobile/examples";
import { useState } from "react";
import { useForm, type FieldErrors } from "react-hook-form";

import { renderWithModals } from "@/design-system/modals/testing";

import { DSControlledInput } from "./DSControlledInput";
import { DSControlledPhoneInput } from "./DSControlledPhoneInput";
import {
  getCountriesPhoneNumbers,
  getPhoneMask,
  readPhoneEntry,
  searchCountries,
  toE164,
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

test("a number typed for France stays whole and is checked for another country", async () => {
  renderWithModals(<Form />);
  const phone = screen.getByTestId<HTMLInputElement>("PHONE");
  fireEvent.change(phone, { target: { value: "0612345678" } });
  fireEvent.blur(phone);
  expect(phone.value).toBe("06 12 34 56 78");

  fireEvent.click(screen.getByRole("button", { name: "France (+33)" }));
  fireEvent.change(await screen.findByPlaceholderText("France, +33, ..."), { target: { value: "Norway " } });
  fireEvent.click(await screen.findByText("Norway (+47)"));

  await screen.findByText("Not a number");
  expect(phone.value).toBe("06 12 34 56 78");
});

test("a whole number with a calling code chooses its country", async () => {
  renderWithModals(<Form />);
  const phone = screen.getByTestId<HTMLInputElement>("PHONE");
  fireEvent.change(phone, { target: { value: "+4474001234" } });
  fireEvent.blur(phone);
  await screen.findByText("Not a number");
  fireEvent.change(phone, { target: { value: "+447400123456" } });
  await waitFor(() => expect(screen.queryByText("Not a number")).toBeNull());
  expect(phone.value).toBe("07400 123456");
  screen.getByRole("button", { name: "United Kingdom (+44)" });
});

test("a digit typed into the middle of a number leaves the caret behind it", async () => {
  renderWithModals(<Form />);
  const phone = screen.getByTestId<HTMLInputElement>("PHONE");
  fireEvent.change(phone, { target: { value: "0623456789" } });
  fireEvent.change(phone, { target: { value: "06 923 45 67 8", selectionStart: 4, selectionEnd: 4 } });
  expect(phone.value).toBe("06 92 34 56 78");
  await waitFor(() => expect(phone.selectionStart).toBe(4));
});

/** One character after the other, each behind what the field has made of those before. */
const typeNumber = (text: string, country: string) =>
  [...text].reduce(({ number, countryCode }, character) => readPhoneEntry(number + character, countryCode), {
    number: "",
    countryCode: country,
  });

const REFUSED = undefined;

test.each([
  ["FR", "0612345678", "06 12 34 56 78", "+33612345678"],
  ["FR", "٠٦١٢٣٤٥٦٧٨", "06 12 34 56 78", "+33612345678"],
  ["DE", "+33612345678", "06 12 34 56 78", "+33612345678"],
  ["DE", "+33 (0)6 12 34 56 78", "06 12 34 56 78", "+33612345678"],
  ["DE", "\u202a+33 6 12 34 56 78\u202c", "06 12 34 56 78", "+33612345678"],
  ["DE", "0049 151 23456789", "01512 3456789", "+4915123456789"],
  ["US", "0033612345678", "06 12 34 56 78", "+33612345678"],
  ["US", "+447400123456", "07400 123456", "+447400123456"],
  ["US", "+1 416 555 0123", "(416) 555-0123", "+14165550123"],
  ["US", "12015550123", "12015550123", "+12015550123"],
  ["DE", "491701234567", "49170 1234567", "+491701234567"],
  ["FR", "+80012345678", "+80012345678", "+80012345678"],
  ["FR", "+4474001", "+4474001", REFUSED],
  ["FR", "015123456789", "015123456789", REFUSED],
  ["DE", "0151234567890", "0151234567890", REFUSED],
  ["FR", "06+33612345678", "06+33612345678", REFUSED],
])("in a field for %s, %s reads %s and is sent as %s", (country, text, shown, sent) => {
  for (const { number, countryCode } of [readPhoneEntry(text, country), typeNumber(text, country)]) {
    expect(number).toBe(shown);
    expect(validatePhoneNumber(number, countryCode) ? toE164(number, countryCode) : REFUSED).toBe(sent);
  }
});

test("every country's numbers can be typed with their calling code", () => {
  const changed = getCountriesPhoneNumbers().flatMap(({ countryCode: country, indicative }) => {
    const written = `${indicative}${examples[country as CountryCode]}`;
    const { number, countryCode } = typeNumber(written, country === "FR" ? "DE" : "FR");
    const isRight = toE164(number, countryCode) === written && validatePhoneNumber(number, countryCode);
    return isRight && !number.includes("+") ? [] : [`${written}: ${number} ${countryCode}`];
  });
  expect(changed).toEqual([]);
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

  const { getByRole } = render(
    <QuantityStepper label="Children" value={0} min={0} max={3} onChange={onChange} />,
  );
  expect(getByRole("button", { name: "Children 0" }).getAttribute("aria-disabled")).toBe("true");
});
