import { router } from "expo-router";
import { useRef } from "react";

import { createTaggingPlan } from "@/analytics/marketing/useTaggingPlan";
import type { HotelCardDTO, SlotDTO } from "@/api/schemas/hotelCard";
import { useScoring } from "@/services/scoring/useScoring";
import { getStayDurations } from "@/services/search/stayDurations";
import { useTunnelStore, type SourceStack } from "@/stores/useTunnelStore";

import type { ClickedElement } from "./clickedElement";

/** A tap on a card of the search's results. */
interface ResultClick {
  variant: "list_card" | "map_card";
  hotel: HotelCardDTO;
  /** Among the results shown, from 0. */
  index: number;
  clickedElement: ClickedElement;
}

interface HotelToOpen {
  slug: string;
  /** "yyyy-MM-dd" */
  checkinDate?: string;
  /** The chosen one. A card lists only those that fit the search: its place says nothing on the hotel's page. */
  timeslot?: SlotDTO;
  /** The name of the chosen Lumivale experience. */
  experience?: string;
  /** The list from which a booking starts. */
  source?: SourceStack;
  click?: ResultClick;
}

const DOUBLE_TAP_MS = 1000;
/** The click event counts pages of 20, whatever the search loads at a time. */
const EVENT_PAGE_SIZE = 20;

/** Opens a hotel's page from a card, once for a double tap: on any of its cards when a list uses the hook. */
export function useOpenHotel() {
  const lastOpenedAt = useRef(-Infinity);

  return function openHotel({ slug, checkinDate, timeslot, experience, source, click }: HotelToOpen): void {
    const now = performance.now();
    if (now - lastOpenedAt.current < DOUBLE_TAP_MS) return;
    lastOpenedAt.current = now;

    if (source) useTunnelStore.getState().setSourceStack(source);
    if (click) {
      useScoring.getState().markScoringActionAsDone("hasClickedHotelCardMap");
      void createTaggingPlan().sendHotelCardClickTag(() => toClickPayload(click));
    }
    router.navigate({
      pathname: "/hotel/[slug]",
      params: {
        slug,
        checkinDate,
        timeslot: timeslot && `${timeslot.startHour}-${timeslot.endHour}`,
        experience,
      },
    });
  };
}

export function toClickPayload({ variant, hotel, index, clickedElement }: ResultClick) {
  return {
    click_variant: variant,
    hotel_id: hotel.id,
    hotel_name: hotel.name,
    hotel_slug: hotel.slug,
    hotel_address: "",
    hotel_city: hotel.city,
    hotel_star_rating: hotel.starRating,
    hotel_postal_code: "",
    hotel_country_code: hotel.countryCode,
    hotel_review: hotel.review?.count,
    page: Math.floor(index / EVENT_PAGE_SIZE) + 1,
    ...(variant === "map_card" && { position: index + 1 }),
    clicked_element: clickedElement,
    has_duration_override: getStayDurations(hotel.offerAvailabilities?.timeslots).length > 0,
  };
}
