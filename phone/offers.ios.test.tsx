import { act, render, renderHook, screen } from "@testing-library/react-native";
import type { ReactElement, ReactNode } from "react";
import { Text, View, type MeasureInWindowOnSuccessCallback } from "react-native";

import { OfferPlace, SteadyOffers } from "@/screens/hotel/offers/SteadyOffers";
import type { HotelState } from "@/screens/hotel/store/hotelStore";
import {
  HotelStoreProvider,
  useHotelStore,
  useHotelStoreHandle,
} from "@/screens/hotel/store/HotelStoreProvider";
import { useTaxesAndFees } from "@/screens/hotel/store/useTaxesAndFees";

function Card({ id }: { id: string }) {
  const { areOnTop } = useTaxesAndFees();
  const clock = useHotelStore((state) => state.clock);
  return <Text>{areOnTop || clock ? `${id}+` : id}</Text>;
}

interface PageProps {
  ids: string;
  /** What the window shows, counted from the upper edge of the offers. */
  edge: number;
  moveBy: jest.Mock;
  children?: ReactNode;
}

const Page = ({ ids, edge, moveBy, children }: PageProps) => (
  <HotelStoreProvider>
    <SteadyOffers scroll={{ moveBy, getSight: () => ({ edge, top: edge + 100, bottom: edge + 800 }) }}>
      {Array.from(ids, (id) => (
        <OfferPlace key={id} id={id}>
          <Card id={id} />
        </OfferPlace>
      ))}
    </SteadyOffers>
    {children}
  </HotelStoreProvider>
);

interface MeasuredView {
  props: { children: ReactElement<{ id: string }> };
}

/** 400 for each letter. */
const measure = (text: string) => 400 * text.length;

beforeEach(() => {
  const { measureInWindow } = View.prototype as unknown as { measureInWindow: jest.Mock };
  measureInWindow.mockImplementation(function (this: MeasuredView, tell: MeasureInWindowOnSuccessCallback) {
    const cards = screen.getAllByText(/./).map(({ children }) => String(children[0]));
    const index = cards.findIndex((card) => card[0] === this.props.children.props?.id);
    if (index < 0) tell(0, 0, 390, measure(cards.join("")));
    else tell(0, measure(cards.slice(0, index).join("")), 390, measure(cards[index]!));
  });
});

test.each([
  ["the offers in sight", 900],
  ["what follows the offers", 1950],
])("the page follows %s when earlier offers are gone", async (_, edge) => {
  const moveBy = jest.fn();
  const view = await render(<Page ids="abcde" edge={edge} moveBy={moveBy} />);
  await view.rerender(<Page ids="cde" edge={edge} moveBy={moveBy} />);
  expect(moveBy.mock.calls).toEqual([[-800]]);
});

test.each<[cause: string, happen: (state: HotelState) => void]>([
  ["nobody knows the taxes", (state) => state.setTaxesFailed(true)],
  ["it gets too late to cancel", (state) => state.setClock("2026-06-16T18:00")],
])("the page follows the offers in sight when others change their height, since %s", async (_, happen) => {
  const moveBy = jest.fn();
  const { result } = await renderHook(useHotelStoreHandle, {
    wrapper: ({ children }) => (
      <Page ids="abcde" edge={900} moveBy={moveBy}>
        {children}
      </Page>
    ),
  });
  await act(() => happen(result.current.getState()));
  expect(moveBy.mock.calls).toEqual([[800]]);
});
