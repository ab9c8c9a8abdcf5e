import { act, render } from "@testing-library/react";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

import { ApplyButton } from "./ApplyButton";
import { createDraft, DraftContext, finishDraft, setPriceRange } from "./draft";
import { useHotelCount } from "./useHotelCount";

jest.mock("./useHotelCount");

const euros = (amount: number) => ({ amount: amount * 100, subunitDivisor: 100, currency: "EUR" });
const answer = (min: number, max: number) =>
  jest.mocked(useHotelCount).mockReturnValue({
    data: { count: 3, filtersData: { priceRange: { min: euros(min), max: euros(max) } } },
  } as never);

test("a typed price isn't undone by what the hotels cost that were counted by it", () => {
  const draft = createDraft({});
  setPriceRange(draft, { min: 40, max: 300 });
  answer(40, 300);
  const button = () => (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <DraftContext value={draft}>
        <ApplyButton onPress={() => undefined} />
      </DraftContext>
    </SafeAreaInsetsContext>
  );
  const { rerender } = render(button());
  act(() => draft.setState({ typedPrices: { upper: 120 } }));
  answer(45, 118);
  rerender(button());
  expect(finishDraft(draft.getState()).upper).toBe(120);
});
