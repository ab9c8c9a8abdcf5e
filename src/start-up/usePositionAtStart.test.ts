import { act, renderHook } from "@testing-library/react";

import { asyncStore } from "@/platform/async-store";
import { position } from "@/platform/position";
import type { PositionPermission } from "@/platform/position/types";
import { rememberOnboarding } from "@/services/onboarding/firstLaunch";

import { usePositionAtStart } from "./usePositionAtStart";

test.each<[string, PositionPermission, number]>([
  ["in the onboarding", "undetermined", 0],
  ["who hasn't been asked yet", "undetermined", 1],
  ["who shares their position", "granted", 1],
  ["who has refused", "denied", 0],
])("a guest %s is looked for at the start (%s: %i times)", async (guest, permission, times) => {
  await (guest === "in the onboarding" ? asyncStore.removeItem("hasDoneOnboarding") : rememberOnboarding());
  jest.spyOn(position, "getPermission").mockResolvedValue(permission);
  const request = jest.spyOn(position, "requestPermission").mockReset().mockResolvedValue("denied");
  renderHook(usePositionAtStart);
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(request).toHaveBeenCalledTimes(times);
});
