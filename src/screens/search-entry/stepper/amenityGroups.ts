/** What a guest can ask to be included in the stay, by the ids of the server's amenity groups. */
import type { IconName } from "@/design-system/icons/registry";
import type { MessageId } from "@/i18n/messages/en";

interface AmenityGroup {
  readonly id: number;
  readonly label: MessageId;
  readonly icon: IconName;
}

export const HOTEL_GROUP_AMENITIES: readonly AmenityGroup[] = [
  { id: 1, label: "search.filters.amenities-groups.parking", icon: "hotel-amenities-parking" },
  { id: 12, label: "search.filters.amenities-groups.massage", icon: "hotel-amenities-massage" },
  { id: 3, label: "search.filters.amenities-groups.pool", icon: "hotel-amenities-outdoor-pool" },
  { id: 4, label: "search.filters.amenities-groups.spa", icon: "hotel-amenities-spa" },
  { id: 13, label: "search.filters.amenities-groups.sauna", icon: "hotel-amenities-sauna" },
  { id: 11, label: "search.filters.amenities-groups.hammam", icon: "hotel-amenities-hammam" },
  { id: 7, label: "search.filters.amenities-groups.fitness", icon: "hotel-amenities-fitness" },
  { id: 10, label: "search.filters.amenities-groups.jacuzzi", icon: "hotel-amenities-hottub" },
];
