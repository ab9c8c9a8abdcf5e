import { act, renderHook } from "@testing-library/react";

import { asyncStore } from "@/platform/async-store";
import { position } from "@/platform/position";
import { rememberOnboarding } from "@/services/onboarding/firstLaunch";

import { usePositionAtStart } from "./usePositionAtStart";

test.each([
  ["in the onboarding", false, 0],
  ["whose next refusal would be the last", true, 0],
  ["with any other answer, or none", false, 1],
])("a guest %s is looked for at the start (%s: %i times)", async (guest, isNextRefusalFinal, times) => {
  await (guest === "in the onboarding" ? asyncStore.removeItem("hasDoneOnboarding") : rememberOnboarding());
  jest.spyOn(position, "isNextRefusalFinal").mockResolvedValue(isNextRefusalFinal);
  const request = jest.spyOn(position, "requestPermission").mockReset().mockResolvedValue("denied");
  renderHook(usePositionAtStart);
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(request).toHaveBeenCalledTimes(times);
});
