import { linking } from "@/platform/linking";

import { callPhone } from "./callPhone";

test.each([
  [true, ["tel:+351210000100"]],
  [false, []],
])("calls a number written with blanks, where the device can call: %s", async (canCall, opened) => {
  const canOpen = jest.spyOn(linking, "canOpen").mockResolvedValue(canCall);
  const open = jest.spyOn(linking, "open").mockResolvedValue();
  await callPhone("+351 210\u00a0000 100");
  expect(canOpen).toHaveBeenCalledWith("tel:+351210000100");
  expect(open.mock.calls.flat()).toEqual(opened);
  jest.restoreAllMocks();
});
