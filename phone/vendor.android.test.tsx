import { act, screen } from "@testing-library/react-native";
import { PermissionsAndroid, Platform, type PermissionStatus } from "react-native";

import { phone } from "./checkoutVendor";
import {
  asks,
  CHECK,
  drawForm,
  happens,
  listReturnUrls,
  LOST,
  pass,
  press,
  QR_CODE,
  REDIRECT,
  REFUSED,
} from "./vendorForm";

afterEach(() => void jest.restoreAllMocks());

test.each([
  ["is refused", REFUSED, /^The card has been declined/],
  ["gets no answer", LOST, /^We can’t tell yet/],
])("the card form closes after a payment that %s", async (_, answer, text) => {
  await drawForm();
  await press("Credit card");
  await asks(phone.submit, answer);
  expect(phone.page).toBeDefined();
  await pass(3000);
  expect(phone.page).toBeUndefined();
  expect(screen.getByText(text)).toBeVisible();
  // Nothing goes on behind a locked phone.
  await happens(phone.leave);
  expect(phone.runsTimers()).toBe(false);
});

test("a card form that a link has ended says that the payment failed only where there is one", async () => {
  await drawForm();
  await press("Credit card");
  await happens(phone.openApp);
  await pass(5000);
  expect(screen.queryByText(/^An error occurred/)).toBeNull();
  await press("Credit card");
  await asks(phone.submit, CHECK);
  await happens(phone.openApp);
  await pass(5000);
  expect(screen.getByText(/^An error occurred/)).toBeVisible();
});

test.each<PermissionStatus>(["granted", "denied"])(
  "up to Android 9 a payment code is shown once saving it was %s",
  async (answer) => {
    let reply: (answer: PermissionStatus) => void = () => undefined;
    jest.spyOn(Platform, "Version", "get").mockReturnValue(28);
    const request = jest.spyOn(PermissionsAndroid, "request").mockImplementation(() => {
      // The system's question covers the app.
      phone.leave();
      return new Promise((resolve) => (reply = resolve));
    });
    await drawForm();
    await press("PayNow");
    await asks(phone.submit, QR_CODE);
    expect(request.mock.calls).toEqual([["android.permission.WRITE_EXTERNAL_STORAGE"]]);
    expect(phone.page?.step).toBeUndefined();
    await happens(phone.comeBack);
    await happens(() => reply(answer));
    // By then a bank's page that came to nothing would be closed, and a method of which nobody hears freed.
    await pass(40_000);
    expect(phone.page?.step).toBe("qrCode");
  },
);

/** The kit itself asks Google first, whoever is there when the answer comes. */
test.each([
  ["has left the checkout", false],
  ["has locked the phone, and is back", true],
])("Google Pay, whose first answer comes when the guest %s", async (_, isOpening) => {
  const { leave } = await drawForm();
  phone.googleTime = 1000;
  await press("Google Pay");
  if (isOpening) await happens(phone.leave);
  else await leave();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(phone.page).toBeUndefined();
  await happens(phone.comeBack);
  expect(phone.page?.method).toBe(isOpening ? "googlepay" : undefined);
});

test.each([
  ["Google Pay", "zelmor://adyen"],
  ["GrabPay", "zelmor://adyen"],
  ["Credit card", "adyencheckout://example.zelmor.app"],
])("the bank's page of %s leads back to where its sheet is", async (method, address) => {
  await drawForm();
  await press(method);
  await asks(phone.submit, REDIRECT);
  expect(listReturnUrls()).toEqual([address]);
});
