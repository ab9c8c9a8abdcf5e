import type { SlotDTO } from "@/api/schemas/hotelCard";

/** What a tap on a card hit, as the click event names it. */
export type ClickedElement = "photo" | "hotel_name" | "reviews" | "other" | "timeslots";

/** The card's owner decides what a tap does. A time slot comes with its hours. */
export type OnCardPress = (clickedElement: ClickedElement, timeslot?: SlotDTO) => void;
