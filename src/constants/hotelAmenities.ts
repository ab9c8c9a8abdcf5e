/** The hotel amenities that the app knows, by the server's ids, in the order in which filters offer them. */
import type { IconName } from "@/design-system/icons/registry";
import type { MessageId } from "@/i18n/messages/en";

export interface HotelAmenity {
  readonly id: number;
  readonly label: MessageId;
  readonly icon: IconName;
}

// prettier-ignore
export const HOTEL_AMENITIES: readonly HotelAmenity[] = [
  { id: 35, label: "hotel-amenity.spa", icon: "hotel-amenities-spa" },
  { id: 34, label: "hotel-amenity.indoor-pool", icon: "hotel-amenities-inside-pool" },
  { id: 33, label: "hotel-amenity.outdoor-pool", icon: "hotel-amenities-outdoor-pool" },
  { id: 41, label: "hotel-amenity.hot-tub", icon: "hotel-amenities-hottub" },
  { id: 2982, label: "hotel-amenity.rooftop-pool", icon: "hotel-amenities-rooftop-pool" },
  { id: 2951, label: "hotel-amenity.sauna", icon: "hotel-amenities-sauna" },
  { id: 28, label: "hotel-amenity.free-wifi", icon: "hotel-amenities-wifi-included" },
  { id: 23, label: "hotel-amenity.free-parking", icon: "hotel-amenities-parking-included" },
  { id: 2952, label: "hotel-amenity.hammam-steam-room", icon: "hotel-amenities-hammam" },
  { id: 39, label: "hotel-amenity.massage", icon: "hotel-amenities-massage" },
  { id: 24, label: "hotel-amenity.parking", icon: "hotel-amenities-parking" },
  { id: 14, label: "hotel-amenity.restaurant", icon: "hotel-amenities-restaurant" },
  { id: 2949, label: "hotel-amenity.free-airport-shuttle", icon: "hotel-amenities-airport-shuttle-included" },
  { id: 38, label: "hotel-amenity.fitness-room", icon: "hotel-amenities-fitness" },
  { id: 15, label: "hotel-amenity.bar-cafe", icon: "hotel-amenities-drink" },
  { id: 18, label: "hotel-amenity.terrace", icon: "hotel-amenities-terrasse" },
  { id: 2956, label: "hotel-amenity.pet-friendly", icon: "hotel-amenities-pet" },
  { id: 2948, label: "hotel-amenity.parking-close-by", icon: "hotel-amenities-parking-arround" },
  { id: 20, label: "hotel-amenity.elevator", icon: "hotel-amenities-elevator" },
  { id: 2950, label: "hotel-amenity.airport-shuttle-fees-apply", icon: "hotel-amenities-airport-shuttle" },
  { id: 2996, label: "hotel-amenity.family-room", icon: "hotel-amenities-family-room" },
  { id: 2992, label: "hotel-amenity.breakfast-area", icon: "hotel-amenities-breakfast-area" },
  { id: 32, label: "hotel-amenity.beach-access", icon: "hotel-amenities-beach-access" },
  { id: 2981, label: "hotel-amenity.rooftop-bar", icon: "hotel-amenities-rooftop-bar" },
  { id: 36, label: "hotel-amenity.beauty-center", icon: "hotel-amenities-beauty-center" },
  { id: 19, label: "hotel-amenity.garden", icon: "hotel-amenities-garden" },
  { id: 2979, label: "hotel-amenity.designated-smoking-area", icon: "hotel-amenities-smoking-area" },
  { id: 21, label: "hotel-amenity.wheelchair-accessible-rooms-on-request", icon: "hotel-amenities-disability" },
  { id: 30, label: "hotel-amenity.meeting-room", icon: "hotel-amenities-meeting-room" },
  { id: 2990, label: "hotel-amenity.laundry", icon: "hotel-amenities-washing-machine" },
  { id: 29, label: "hotel-amenity.business-center", icon: "hotel-amenities-laptop" },
  { id: 22, label: "hotel-amenity.valet-parking", icon: "hotel-amenities-valet" },
  { id: 2997, label: "hotel-amenity.vending-machines", icon: "hotel-amenities-vending-machine" },
  { id: 2991, label: "hotel-amenity.charging-station-for-electric-vehicles", icon: "hotel-amenities-charging-station" },
  { id: 2988, label: "hotel-amenity.concierge-service", icon: "hotel-amenities-services" },
  { id: 2993, label: "hotel-amenity.sports-ground", icon: "hotel-amenities-sports-ground" },
  { id: 27, label: "asset-room-amenity.wifi-fees-apply", icon: "hotel-amenities-wifi" },
  { id: 2945, label: "hotel-amenity.express-dry-cleaning", icon: "hotel-amenities-pressing" },
  { id: 2998, label: "hotel-amenity.atm", icon: "atm" },
  { id: 2999, label: "hotel-amenity.minimarket", icon: "minimarket" },
  { id: 3000, label: "hotel-amenity.pool-bar", icon: "pool-bar" },
];

export const HOTEL_AMENITIES_BY_ID: Readonly<Partial<Record<number, HotelAmenity>>> = Object.fromEntries(
  HOTEL_AMENITIES.map((amenity) => [amenity.id, amenity]),
);

/** Indoor, outdoor and rooftop pool. */
export const POOL_AMENITIES_IDS: readonly number[] = [34, 33, 2982];
