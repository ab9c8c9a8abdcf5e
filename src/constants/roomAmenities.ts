/** The room amenities that the app knows, by the server's ids, in the order in which filters offer them. */
import type { IconName } from "@/design-system/icons/registry";
import type { MessageId } from "@/i18n/messages/en";

export interface RoomAmenity {
  /** Room amenities and hotel amenities are numbered apart. */
  readonly id: number;
  readonly label: MessageId;
  readonly slug: string;
  readonly icon: IconName;
}

// prettier-ignore
export const ASSET_ROOM_AMENITIES: readonly RoomAmenity[] = [
  { id: 3, label: "asset-room-amenity.air-conditioned", slug: "air-conditioned", icon: "room-amenities-air-conditioning" },
  { id: 11, label: "asset-room-amenity.bathtub", slug: "bathtub", icon: "room-amenities-bathtub" },
  { id: 36, label: "asset-room-amenity.free-wifi", slug: "free-wifi", icon: "hotel-amenities-wifi-included" },
  { id: 39, label: "asset-room-amenity.bathtub-jacuzzi", slug: "bathtub-jacuzzi", icon: "room-amenities-bathtub" },
  { id: 8, label: "asset-room-amenity.flat-screen-tv", slug: "flat-screen-tv", icon: "room-amenities-tv" },
  { id: 32, label: "asset-room-amenity.desk", slug: "desk", icon: "room-amenities-desk" },
  { id: 41, label: "asset-room-amenity.fridge-mini-fridge", slug: "fridge-mini-fridge", icon: "room-amenities-fridge" },
  { id: 4, label: "asset-room-amenity.room-service", slug: "room-service", icon: "room-amenities-room-service" },
  { id: 28, label: "asset-room-amenity.hot-tub", slug: "jacuzzi-hot-tub", icon: "hotel-amenities-hottub" },
  { id: 24, label: "asset-room-amenity.sauna", slug: "sauna", icon: "hotel-amenities-sauna" },
  { id: 42, label: "asset-room-amenity.extra-bed-charged", slug: "extra-bed-charged", icon: "room-amenities-additional-bed" },
  { id: 38, label: "asset-room-amenity.wheelchair-accessibility-on-request", slug: "wheelchair-accessibility-on-request", icon: "room-amenities-disability-access" },
  { id: 47, label: "asset-room-amenity.breakfast-included", slug: "breakfast-included", icon: "hotel-amenities-breakfast-area" },
  { id: 16, label: "asset-room-amenity.kitchen-kitchenette", slug: "kitchen-kitchenette", icon: "room-amenities-kitchen" },
  { id: 76, label: "asset-room-amenity.family-room", slug: "family-room", icon: "hotel-amenities-family-room" },
  { id: 5, label: "asset-room-amenity.mini-bar-charged", slug: "mini-bar-charged", icon: "room-amenities-mini-bar" },
  { id: 75, label: "asset-room-amenity.mini-bar-free", slug: "mini-bar-free", icon: "room-amenities-mini-bar" },
  { id: 37, label: "asset-room-amenity.wifi-fees-apply", slug: "wifi-fees-apply", icon: "hotel-amenities-wifi" },
  { id: 17, label: "asset-room-amenity.in-room-safe", slug: "in-room-safe", icon: "room-amenities-safe" },
  { id: 18, label: "asset-room-amenity.dvd-player", slug: "dvd-player", icon: "room-amenities-dvd-player" },
  { id: 67, label: "asset-room-amenity.streaming-service", slug: "streaming-service", icon: "room-amenities-vod-service" },
  { id: 73, label: "asset-room-amenity.sofa", slug: "sofa", icon: "room-amenities-sofa" },
  { id: 12, label: "asset-room-amenity.shower", slug: "shower", icon: "room-amenities-shower" },
  { id: 43, label: "asset-room-amenity.bathtub-or-shower", slug: "bathtub-or-shower", icon: "room-amenities-bathtub-or-shower" },
  { id: 13, label: "asset-room-amenity.hair-dryer", slug: "hair-dryer", icon: "room-amenities-air-dryer" },
  { id: 19, label: "asset-room-amenity.towels", slug: "towels", icon: "room-amenities-towels" },
  { id: 26, label: "asset-room-amenity.slippers", slug: "slippers", icon: "room-amenities-slippers" },
  { id: 7, label: "asset-room-amenity.kettle-or-coffee-maker", slug: "kettle-or-coffee-maker", icon: "room-amenities-tea-and-coffee-maker" },
  { id: 40, label: "asset-room-amenity.microwave", slug: "microwave", icon: "room-amenities-microwave" },
  { id: 45, label: "asset-room-amenity.free-bottle-of-water", slug: "free-bottle-of-water", icon: "room-amenities-watter-bottle-included" },
  { id: 20, label: "asset-room-amenity.complimentary-drink", slug: "complimentary-drink", icon: "room-amenities-watter-bottle" },
  { id: 63, label: "asset-room-amenity.baby-cot-on-request", slug: "baby-cot-on-request", icon: "room-amenities-baby-bed" },
  { id: 69, label: "asset-room-amenity.dishwasher", slug: "dishwasher", icon: "room-amenities-dish-washer" },
  { id: 68, label: "asset-room-amenity.washing-machine", slug: "washing-machine", icon: "hotel-amenities-washing-machine" },
  { id: 70, label: "asset-room-amenity.tumble-dryer", slug: "tumble-dryer", icon: "room-amenities-tumble-dryer" },
  { id: 23, label: "asset-room-amenity.hammam-steam-room", slug: "hammam-steam-room", icon: "hotel-amenities-hammam" },
  { id: 77, label: "asset-room-amenity.stovetop", slug: "stovetop", icon: "stovetop" },
  { id: 78, label: "asset-room-amenity.kitchenware", slug: "kitchenware", icon: "kitchenware" },
  { id: 79, label: "asset-room-amenity.iron", slug: "iron", icon: "iron" },
  { id: 80, label: "asset-room-amenity.oven", slug: "oven", icon: "oven" },
];

export const ASSET_ROOM_AMENITIES_BY_ID: Readonly<Partial<Record<number, RoomAmenity>>> = Object.fromEntries(
  ASSET_ROOM_AMENITIES.map((amenity) => [amenity.id, amenity]),
);
