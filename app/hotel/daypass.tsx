export { DaypassOfferDetailsScreen as default } from "@/screens/hotel/offers/daypass/DaypassOfferDetailsScreen";
