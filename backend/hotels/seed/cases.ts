/**
 * Hotels whose cards or pages show one case each. The first hotels of every city with at least thirty of them take
 * these traits in this order, so each case is found in Paris, London, New York, Singapore, Berlin, Madrid and others.
 */
import type { Traits } from "./hotels";
import { SLOTS } from "./slots";

interface Case {
  shows: string;
  traits: Partial<Traits>;
}

// prettier-ignore
export const CASES: Case[] = [
  { shows: "one time slot", traits: { slots: SLOTS.one } },
  { shows: "two time slots, which stand in a fixed row", traits: { slots: SLOTS.two } },
  { shows: "three time slots, which scroll", traits: { slots: SLOTS.three } },
  { shows: "four time slots", traits: { slots: SLOTS.four } },
  { shows: "five time slots", traits: { slots: SLOTS.five } },
  { shows: "sliding stays of two lengths only", traits: { slots: SLOTS.sliding } },
  { shows: "a fixed slot beside sliding stays of three lengths", traits: { slots: SLOTS.slidingAndFixed } },
  { shows: "a sliding stay that ends after midnight", traits: { slots: SLOTS.slidingOverMidnight } },
  { shows: "a discount of 19 %, which has no badge", traits: { discount: 19 } },
  { shows: "a discount of 20 %, which has one", traits: { discount: 20 } },
  { shows: "no discount at all", traits: { discount: 0 } },
  { shows: "nothing prepaid: payment at the hotel, free cancellation", traits: { policies: "payLater", fees: 0, feesCollector: undefined } },
  { shows: "booking fees prepaid to the brand", traits: { policies: "payLater", fees: 900, feesCollector: "zelmor" } },
  { shows: "prepayment collected by the hotel", traits: { policies: "guarantee", fees: 600, feesCollector: "hotel" } },
  { shows: "booking fees of the brand that amount to nothing", traits: { policies: "payLater", fees: 0, feesCollector: "zelmor" } },
  { shows: "the whole price prepaid, not refundable", traits: { policies: "prepaid", fees: 0, feesCollector: undefined } },
  { shows: "three policies: pay later, flexible until a day before the stay, not refundable", traits: { policies: "three" } },
  { shows: "pay later or prepay, at the same price", traits: { policies: "samePrice", fees: 0, feesCollector: undefined } },
  { shows: "pay later, or prepay for less", traits: { policies: "cheaperPrepaid", fees: 0, feesCollector: undefined } },
  { shows: "a Lumivale hotel", traits: { isLumivale: true, stars: 5 } },
  { shows: "a new hotel without a rating", traits: { isNew: true, reviewCount: 0 } },
  { shows: "a new hotel that has reviews, which are not shown", traits: { isNew: true, reviewCount: 14 } },
  { shows: "two reviews, too few to be shown", traits: { reviewCount: 2 } },
  { shows: "three reviews, the fewest that are shown", traits: { reviewCount: 3, rating: 4.6 } },
  { shows: "no reviews", traits: { reviewCount: 0 } },
  { shows: "a single photo, hence no dots", traits: { photoCount: 1 } },
  { shows: "no photo", traits: { photoCount: 0, popularity: -0.2 } },
  { shows: "no price on the card (its all-taxes twin has one)", traits: { hasPriceOnCard: false, popularity: -0.2 } },
  { shows: "prices without booking fees", traits: { showsPricesWithoutFees: true, fees: 1100, feesCollector: "zelmor" } },
  { shows: "bookings on request", traits: { isOnRequest: true } },
  { shows: "four kinds of day pass", traits: { daypasses: ["daypool", "spapass", "cabana", "sunbed"], isPoolIncluded: true, stars: 4 } },
  { shows: "day passes and no room", traits: { daypasses: ["daypool", "sunbed"], slots: [], popularity: -0.2 } },
  { shows: "a card without a list of time slots", traits: { hasSlotList: false, popularity: -0.2 } },
  { shows: "no availability for weeks", traits: { isClosed: true } },
  { shows: "a card held by the hotel as a guarantee, nothing due online", traits: { policies: "guarantee", fees: 0, feesCollector: "hotel" } },
  { shows: "Lumivale experiences in a list of their own, beside the rooms", traits: { isLumivale: true, hasLumivaleList: true, stars: 5 } },
  { shows: "a calendar that starts in three days", traits: { opensInDays: 3 } },
  { shows: "prices without the booking fees that the hotel collects with a prepayment", traits: { policies: "guarantee", fees: 800, feesCollector: "hotel", showsPricesWithoutFees: true } },
];
