import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { closeAllModals, useModalStack } from "@/design-system/modals/modalStack";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";

import { isUnclear } from "./changeBooking";
import { tellFailedChange } from "./tellFailedChange";

jest.mock("./changeBooking");

const stayOf = (name: string) => ({ hotel: { name }, checkinDate: "2030-05-04" }) as TunnelBookingDTO;
const signIn = (tokenBase64: string) =>
  useAuthStore.setState({ isLoggedIn: true, data: { tokenBase64 } as AuthData });

beforeEach(() => {
  jest.mocked(isUnclear).mockReturnValue(true);
  closeAllModals();
});

const listOpen = () => useModalStack.getState().entries.filter(({ isClosing }) => !isClosing);

test("each of two bookings with an unclear change can be checked again", () => {
  const checks = [jest.fn(), jest.fn()];
  tellFailedChange(new Error(), { booking: stayOf("Riva"), checkAgain: checks[0]! });
  tellFailedChange(new Error(), { booking: stayOf("Lund"), checkAgain: checks[1]! });
  for (const { params } of listOpen()) params.buttons![0]!.onPress!();
  expect(checks.map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test.each([
  ["their own", "first", 1],
  ["another guest's", "next", 0],
])("a check from an alert that outlived a login is %s", (_, holder, expected) => {
  signIn("first");
  const checkAgain = jest.fn();
  tellFailedChange(new Error(), { booking: stayOf("Riva"), checkAgain });
  signIn(holder);
  listOpen()[0]!.params.buttons![0]!.onPress!();
  expect(checkAgain).toHaveBeenCalledTimes(expected);
});
