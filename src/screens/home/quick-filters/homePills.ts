import type { HomeFilter } from "@/constants/homeFilters";
import type { IconName } from "@/design-system/icons/registry";
import type { MessageId } from "@/i18n/messages/en";

export interface HomePill extends HomeFilter {
  key: string;
  icon: IconName;
  label: MessageId;
}

/** The quick filters, from left to right. */
export const HOME_PILLS: readonly HomePill[] = [
  {
    key: "pool",
    icon: "hotel-amenities-outdoor-pool",
    label: "search.filters.amenities-groups.pool",
    trackingName: "best-pools",
    superFilterIds: [9],
  },
  {
    key: "parking",
    icon: "hotel-amenities-parking-included",
    label: "search.filters.amenities-groups.parking",
    trackingName: "parking",
    amenitiesAccessIncludedGroupIds: [1],
  },
  {
    key: "shuttle",
    icon: "hotel-amenities-local-shuttle",
    label: "common.addon.shuttle",
    trackingName: "shuttle-accessible",
    superFilterIds: [12],
  },
  {
    key: "bathtub",
    icon: "room-amenities-bathtub",
    label: "asset-room-amenity.bathtub",
    trackingName: "room-with-bathtub",
    superFilterIds: [6],
  },
  {
    key: "star",
    icon: "star",
    label: "home-app.pills.star",
    trackingName: "4-5-star",
    superFilterIds: [7],
  },
];
