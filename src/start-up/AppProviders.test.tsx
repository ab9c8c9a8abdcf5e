import { act, render } from "@testing-library/react";

import { useGuestSettings } from "@/design-system/guestSettings";
import { locales } from "@/platform/locales";
import { remoteConfigService } from "@/platform/remote-config";
import { useAppStore } from "@/stores/useAppStore";

import { AppProviders } from "./AppProviders";

test("hands down how the market begins its weeks once it is known", async () => {
  const seen: number[] = [];
  const Market = () => void seen.push(useGuestSettings().firstWeekday);
  jest.spyOn(locales, "country").mockReturnValue("IE");
  await act(async () =>
    render(
      <AppProviders>
        <Market />
      </AppProviders>,
    ),
  );
  await remoteConfigService.setDefaults({ en_IE: '{"locale":"en_IE"}' });
  await act(() => useAppStore.getState().setAppInitialized(false));
  expect([seen[0], seen.at(-1)]).toEqual([0, 1]);
});
