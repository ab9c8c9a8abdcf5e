/** What a tap on a card hit, as the click event names it. */
export type ClickedElement = "photo" | "hotel_name" | "reviews" | "other" | "timeslots";

/** The card's owner decides what a tap does. A time slot comes with its place in the hotel's list of slots. */
export type OnCardPress = (clickedElement: ClickedElement, timeslotIndex?: number) => void;
