import { fireEvent, render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";

import { journal } from "@/platform/journal";
import { useFavoriteStore } from "@/stores/useFavoriteStore";

import { LumivaleSearchCard } from "./LumivaleSearchCard";

type Props = ComponentProps<typeof LumivaleSearchCard>;

const euros = (amount: number) => ({ amount: amount * 100, subunitDivisor: 100, currency: "EUR" });
const pricing = (amount: number) =>
  ({
    offerPrice: euros(amount),
    offerPriceWithoutBookingFees: euros(amount - 7),
    discountPercentage: 0,
    comparativePrice: euros(900),
  }) as Props["pricingInformation"];
const hotel = {
  hotelId: 7,
  name: "Hotel Seven",
  slug: "seven",
  city: "Paris",
  countryCode: "FR",
  shortAddress: "Opéra",
  starRating: 4,
  globalAverageRating: 3,
} as Props["hotel"];

const navigate = jest.fn();

function showCard(fields: Partial<Props> = {}) {
  const offer = {
    name: "The Long Lunch",
    assetName: "Suite",
    capacity: 2,
    photos: [],
    packagedAddons: [{ shortName: "Lunch" }, { shortName: "" }, {}] as Props["packagedAddons"],
    timeslot: { checkinTime: { hour: 14, minute: 30 }, checkoutTime: { hour: 18, minute: 0 } },
    pricingInformation: pricing(240),
    pricingInformationB: pricing(280),
  };
  render(
    <LumivaleSearchCard
      {...offer}
      hotel={hotel}
      isFavorite={false}
      isPricesIncludeAllTaxesUs={false}
      horizontalMargin={20}
      width={390}
      navigate={navigate}
      {...fields}
    />,
  );
  return screen.getByRole("link").textContent;
}

test.each<[string, Partial<Props>, string[], string[]]>([
  ["an offer", {}, ["2:30pm-6:00pm", "3.0/5", "Suite • Lunch", "€240"], ["€280", "•  •"]],
  [
    "an offer by whole hours",
    { timeslot: { checkinTime: { hour: 14, minute: 0 }, checkoutTime: { hour: 18, minute: 0 } } },
    ["2pm-6pm"],
    [],
  ],
  ["a low rating", { hotel: { ...hotel, globalAverageRating: 2.9 } }, ["€240"], ["/5"]],
  [
    "a hotel that shows prices without fees",
    { hotel: { ...hotel, showPricesWithoutBookingFees: true } },
    ["€233"],
    ["€240"],
  ],
  ["all taxes", { isPricesIncludeAllTaxesUs: true }, ["€280", "Includes fees"], ["€240"]],
  [
    "all taxes without their prices",
    { isPricesIncludeAllTaxesUs: true, pricingInformationB: null as never },
    ["€240"],
    ["Includes fees"],
  ],
  [
    "a record with gaps",
    {
      photos: null as never,
      packagedAddons: null as never,
      timeslot: null as never,
      pricingInformation: null as never,
    },
    ["The Long Lunch", "Suite"],
    ["€"],
  ],
])("the card of %s", (_case, fields, shown, hidden) => {
  const text = showCard(fields);
  for (const part of shown) expect(text).toContain(part);
  for (const part of hidden) expect(text).not.toContain(part);
});

test("each press of the heart is counted, and the wish list hears of what it adds", () => {
  useFavoriteStore.getState().resetFavorites();
  journal.clear();
  showCard();
  fireEvent.click(screen.getByRole("checkbox"));
  fireEvent.click(screen.getByRole("checkbox"));
  const events = journal.entries().filter(({ service }) => service === "app-analytics");
  expect(events.map(({ name }) => name)).toEqual([
    "hotelPage_addToFavorites",
    "add_to_wishlist",
    "hotelPage_addToFavorites",
  ]);
  expect(events[1]?.payload).toMatchObject({ content_id: 7, price: 240, is_lumivale: true });
  expect(navigate).not.toHaveBeenCalled();
});
