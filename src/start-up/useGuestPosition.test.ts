import { act, renderHook } from "@testing-library/react";

import { asyncStore } from "@/platform/async-store";
import { position } from "@/platform/position";
import { rememberOnboarding } from "@/services/onboarding/firstLaunch";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { useGuestPosition } from "./useGuestPosition";

const paris = { latitude: 48.85, longitude: 2.35 };
const lyon = { latitude: 45.76, longitude: 4.84 };
const minutes = 60_000;

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve)));

test.each([
  ["in the onboarding", false, 0],
  ["whose next refusal would be the last", true, 0],
  ["with any other answer, or none", false, 1],
])("a guest %s is looked for at the start (%s: %i times)", async (guest, isNextRefusalFinal, times) => {
  await (guest === "in the onboarding" ? asyncStore.removeItem("hasDoneOnboarding") : rememberOnboarding());
  jest.spyOn(position, "isNextRefusalFinal").mockResolvedValue(isNextRefusalFinal);
  const request = jest.spyOn(position, "requestPermission").mockReset().mockResolvedValue("denied");
  renderHook(useGuestPosition);
  await settle();
  expect(request).toHaveBeenCalledTimes(times);
});

test.each([
  ["a day later, in another city,", 1440 * minutes, "granted", lyon],
  ["a moment later", 1 * minutes, "granted", paris],
  ["after they took the permission back", 1440 * minutes, "denied", paris],
] as const)(
  "a guest who returns %s is asked nothing, and is where they are",
  async (_case, age, permission, expected) => {
    await rememberOnboarding();
    jest.spyOn(console, "warn").mockImplementation();
    jest.spyOn(position, "isNextRefusalFinal").mockResolvedValue(false);
    jest.spyOn(position, "getPermission").mockResolvedValue("granted");
    const request = jest.spyOn(position, "requestPermission").mockReset().mockResolvedValue("granted");
    const getLastKnown = jest.spyOn(position, "getLastKnown").mockResolvedValue(paris);
    const switchOn = jest.spyOn(position, "switchOn").mockReset();
    jest.spyOn(position, "getCurrent").mockResolvedValue(lyon);
    renderHook(useGuestPosition);
    await settle();
    expect(useGeolocationStore.getState().geolocation).toEqual(paris);

    getLastKnown.mockImplementation(async (maxAge = Infinity) => (age <= maxAge ? paris : undefined));
    jest.mocked(position.getPermission).mockResolvedValue(permission);
    act(() => void document.dispatchEvent(new Event("visibilitychange")));
    await settle();
    expect(useGeolocationStore.getState().geolocation).toEqual(expected);
    expect(request).toHaveBeenCalledTimes(1);
    expect(switchOn).not.toHaveBeenCalled();
  },
);
