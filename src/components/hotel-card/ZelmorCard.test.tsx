import { act, fireEvent, render, screen } from "@testing-library/react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { addUserFavorite } from "@/api/users/addUserFavorite";
import { removeUserFavorite } from "@/api/users/removeUserFavorite";
import { getShownPrice } from "@/services/prices/shownPrice";
import { useAuthStore } from "@/stores/useAuthStore";
import { useFavoriteStore } from "@/stores/useFavoriteStore";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { useHotelCardValues } from "./useHotelCardValues";
import { ZelmorCard, type ZelmorCardProps } from "./ZelmorCard";

jest.mock("@/api/users/addUserFavorite");
jest.mock("@/api/users/removeUserFavorite");

const euros = (amount: number) => ({ amount: amount * 100, subunitDivisor: 100, currency: "EUR" });

const aHotel = (fields: Partial<HotelCardDTO> = {}) =>
  ({
    id: 7,
    name: "Hotel Seven",
    slug: "seven",
    city: "Paris",
    starRating: 3,
    position: { lon: 0, lat: 0.01 },
    photos: [],
    review: { globalAverageRating: 4.6, count: 3 },
    searchContextPrepaymentType: "none",
    pricingInformation: { minimumOfferPrice: euros(80), comparativePrice: euros(99), discountPercentage: 19 },
    offerAvailabilities: {
      timeslots: [
        { startHour: "09:00", endHour: "12:00", duration: [180] },
        { startHour: "14:00", endHour: "18:00" },
      ],
    },
    ...fields,
  }) as HotelCardDTO;

const CARD: Omit<ZelmorCardProps, "hotel"> = {
  isFavorite: false,
  arePhotosSorted: false,
  onCardPress: () => {},
};

const TEXTS = {
  slots: /am - /,
  durations: "Stay 3h",
  reviews: "3 Reviews",
  isNew: "New hotel",
  pool: "Pool access included",
  selection: "Your selection",
  unavailable: "Unavailable",
  freeNow: "Room available now!",
  price: "€80",
  lumivale: "Pool day",
};

test.each<[string, Partial<HotelCardDTO>, Partial<ZelmorCardProps>, (keyof typeof TEXTS)[]]>([
  ["an ordinary hotel", {}, {}, ["slots", "durations", "reviews", "price"]],
  ["a new one", { superfilters: [13] }, {}, ["slots", "durations", "isNew", "price"]],
  [
    "a new one with a recent booking",
    { superfilters: [13] },
    { lastBooking: "Booked" },
    ["slots", "durations", "price"],
  ],
  [
    "a sold-out selection with a pool and a Lumivale offer",
    {
      isPoolIncluded: true,
      featuredLumivaleOffer: { id: 1, name: "Pool day", packagedAddons: [] },
    },
    { isHighlighted: true, isUnavailable: true },
    ["reviews", "pool", "selection", "unavailable", "price", "lumivale"],
  ],
  [
    "a room that is free now",
    {},
    { slotsFreeNow: "0" },
    ["slots", "durations", "reviews", "freeNow", "price"],
  ],
  [
    "slots as mere labels, without a price",
    { offerAvailabilities: { timeslots: ["9:00 am - noon"] }, pricingInformation: undefined },
    {},
    ["reviews"],
  ],
  [
    "no slots and two reviews",
    { offerAvailabilities: null, review: { globalAverageRating: 5, count: 2 } },
    {},
    ["price"],
  ],
])("the card of %s", (_, fields, properties, shown) => {
  const hotel = aHotel(fields);
  render(<ZelmorCard hotel={hotel} {...CARD} price={getShownPrice(hotel, false)} {...properties} />);
  const found = Object.entries(TEXTS).filter(([, text]) => screen.queryAllByText(text).length > 0);
  expect(found.map(([name]) => name).sort()).toEqual([...shown].sort());
});

test("a tap tells what it hit, and which slot", () => {
  const onCardPress = jest.fn();
  const hotel = aHotel();
  render(
    <ZelmorCard hotel={hotel} {...CARD} price={getShownPrice(hotel, false)} onCardPress={onCardPress} />,
  );
  for (const text of ["Hotel Seven", "Paris", "3 Reviews", "2:00 pm - 6:00 pm", "€80"]) {
    fireEvent.click(screen.getByText(text));
  }
  expect(onCardPress.mock.calls.map((call) => call.filter((value: unknown) => value !== undefined))).toEqual([
    ["hotel_name"],
    ["other"],
    ["reviews"],
    ["timeslots", { startHour: "14:00", endHour: "18:00" }],
    ["other"],
  ]);
});

test("a card that a list uses again for another hotel begins with its first hours", () => {
  const timeslots = ["08:00", "11:00", "14:00"].map((startHour) => ({ startHour, endHour: "18:00" }));
  const show = (id: number) => (
    <ZelmorCard hotel={aHotel({ id, offerAvailabilities: { timeslots } })} {...CARD} />
  );
  const { rerender } = render(show(1));
  const findRow = () => {
    let node = screen.getByText(/8:00 am/).parentElement!;
    while (getComputedStyle(node).overflowX !== "auto") node = node.parentElement!;
    return node;
  };
  findRow().scrollLeft = 90;
  rerender(show(1));
  expect(findRow().scrollLeft).toBe(90);
  rerender(show(2));
  expect(findRow().scrollLeft).toBe(0);
});

const REFUSAL = Object.assign(new Error("refused"), { isAxiosError: true, response: { status: 400 } });

describe("in a list", () => {
  const drawn = new Set<number>();
  const hotels = [1, 2, 3].map((id) => {
    const hotel = aHotel({ id, position: { lon: 0, lat: id / 100 } });
    // Only the card itself reads this field, each time it is drawn.
    return Object.defineProperty(hotel, "featuredLumivaleOffer", { get: () => void drawn.add(id) });
  });
  const ignore = () => {};

  function List({ highlightedId }: { highlightedId?: number }) {
    const valuesOf = useHotelCardValues("2026-05-01");
    return hotels.map((hotel) => (
      <ZelmorCard
        key={hotel.id}
        hotel={hotel}
        isHighlighted={hotel.id === highlightedId}
        onCardPress={ignore}
        {...valuesOf(hotel)}
      />
    ));
  }

  function drawnBy(change: () => void): number[] {
    drawn.clear();
    act(change);
    return [...drawn];
  }

  const hearts = () => screen.getAllByRole("checkbox", { name: /^My favorites, / });
  const isFull = (index: number) => hearts()[index]!.getAttribute("aria-checked") === "true";

  beforeEach(() => {
    useFavoriteStore.getState().resetFavorites();
    useAuthStore.setState({ isLoggedIn: false, data: null });
  });

  test("draws a card again only when something that it shows changes", () => {
    const { rerender } = render(<List />);
    const moveTo = (latitude: number) =>
      useGeolocationStore.getState().setGeolocation({ latitude, longitude: 0 });

    expect(drawnBy(() => rerender(<List />))).toEqual([]);
    expect(drawnBy(() => void fireEvent.click(hearts()[1]!))).toEqual([2]);
    expect(isFull(1)).toBe(true);
    expect(drawnBy(() => rerender(<List highlightedId={3} />))).toEqual([3]);
    expect(drawnBy(() => moveTo(0))).toEqual([1, 2, 3]);
    // A few steps further, every distance reads the same.
    expect(drawnBy(() => moveTo(0.00001))).toEqual([]);
  });

  test("keeps a signed-in guest's hearts equal to what the server accepts", async () => {
    jest.spyOn(console, "error").mockImplementation(() => {});
    jest.spyOn(console, "warn").mockImplementation(() => {});
    useAuthStore.setState({ isLoggedIn: true, data: { tokenBase64: "t", user: { id: 1 } } as never });
    render(<List />);
    const tap = () => act(async () => void fireEvent.click(hearts()[0]!));

    jest.mocked(addUserFavorite).mockRejectedValueOnce(REFUSAL);
    await tap();
    expect(isFull(0)).toBe(false);
    jest.mocked(addUserFavorite).mockResolvedValueOnce(undefined as never);
    await tap();
    expect(isFull(0)).toBe(true);
    jest.mocked(removeUserFavorite).mockRejectedValueOnce(REFUSAL);
    await tap();
    expect(isFull(0)).toBe(true);
  });
});
