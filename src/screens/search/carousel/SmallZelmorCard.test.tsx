import { fireEvent, render, screen } from "@testing-library/react";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";

import { SmallZelmorCard } from "./SmallZelmorCard";

test("a tap between the hours opens the hotel, as one on the photo below them does", () => {
  const navigateToHotel = jest.fn();
  const slot = { startHour: "14:00", endHour: "18:00" };
  const hotel = { id: 7, name: "Hotel Seven", offerAvailabilities: { timeslots: [slot] } } as HotelCardDTO;
  const card = { isFavorite: false, isHighlighted: false, isUnavailable: false };
  render(<SmallZelmorCard hotel={hotel} {...card} navigateToHotel={navigateToHotel} />);
  const chip = screen.getByRole("link", { name: "2:00 pm - 6:00 pm" });
  fireEvent.click(chip);
  fireEvent.click(chip.parentElement!);
  expect(navigateToHotel.mock.calls).toEqual([["timeslots", slot], ["photo"]]);
});
