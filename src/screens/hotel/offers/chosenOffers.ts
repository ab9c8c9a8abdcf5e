import type { RefObject } from "react";
import type { View } from "react-native";

import type { RatePlanDTO } from "@/api/schemas/offers";

import type { TimeslotGroup } from "./groupByTimeslot";

/** What the guest chose on a card or by a link: a time slot or an experience. */
export interface Choice {
  /** The slot's hours, as "14:00-18:00". */
  timeslot?: string;
  /** Its place among the hotel's, from 0. */
  timeslotIndex?: number;
  /** The experience's name. */
  experience?: string;
}

export interface ChosenOffers extends Choice {
  /** Receives the block of the slot, or the card of the experience. */
  view: RefObject<View | null>;
}

export const isLumivale = ({ lumivaleOfferThematics }: RatePlanDTO) =>
  (lumivaleOfferThematics ?? []).length > 0;

export const isExperience = (ratePlan: RatePlanDTO, name: string | undefined): boolean =>
  name !== undefined && ratePlan.name === name && isLumivale(ratePlan);

const MINUTES_OF_DAY = 24 * 60;

/** Cards and offers come from two servers, which needn't write the same hours alike. */
const readHours = (text: string): string =>
  [...text.matchAll(/(\d{1,2}):(\d{2})/g)]
    .map(([, hour, minute]) => (Number(hour) * 60 + Number(minute)) % MINUTES_OF_DAY)
    .join();

/** Its place among the slots of the page; -1 when it isn't there. */
export function findChosenSlot(
  slots: readonly TimeslotGroup[],
  { timeslot, timeslotIndex = -1, experience }: Choice,
): number {
  if (timeslot) {
    const hours = readHours(timeslot);
    return slots.findIndex((slot) => hours !== "" && readHours(slot.timeslot) === hours);
  }
  if (timeslotIndex >= 0) return timeslotIndex < slots.length ? timeslotIndex : -1;
  return slots.findIndex(({ ratePlans }) => ratePlans.some((plan) => isExperience(plan, experience)));
}
