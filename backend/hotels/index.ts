/**
 * Hotels of the local back end: routes, and the look-ups that accounts and orders build on.
 * Every look-up is pure: the same hotel, date, currency and language give the same answer.
 */
import type { FastifyInstance } from "fastify";

import type { AnswerContext, Hotel } from "./types";

export type { AnswerContext, Hotel } from "./types";

/** Answers every hotel, search, offer, review, add-on and autocomplete path, relative to the app's prefix. */
export declare function registerHotelRoutes(app: FastifyInstance): void;

/** Reads the currency and the language of a request from its headers. */
export declare function contextOf(headers: Record<string, unknown>): AnswerContext;

export declare function hotelBySlug(slug: string): Hotel | undefined;
export declare function hotelById(id: number): Hotel | undefined;

/** The hotel page's record (`HotelDTO`), from which a booking copies address, conditions, taxes and photos. */
export declare function hotelPage(hotel: Hotel, context: AnswerContext): unknown;
/** A card of the result list (`HotelCardDTO`). */
export declare function hotelCard(hotel: Hotel, date: string, context: AnswerContext): unknown;
/** A card of the favourites (`FavoriteDTO`). */
export declare function favouriteCard(hotel: Hotel, context: AnswerContext): unknown;

/** Rate plans (`RatePlanDTO`) of a hotel on a day ("yyyy-MM-dd"). */
export declare function offersOfHotel(
  hotel: Hotel,
  date: string,
  context: AnswerContext,
): { rooms: unknown[]; lumivale: unknown[]; daypasses: unknown[] };
/** The rate plan of an id on a day with its hotel; `ratePlan` is absent when it isn't sold that day. */
export declare function ratePlanOf(
  ratePlanId: string,
  date: string,
  context: AnswerContext,
): { hotel: Hotel; family: "room" | "lumivale" | "daypass"; ratePlan?: unknown } | undefined;
/** Add-ons (`AddonDTO`) that can be bought with a rate plan, by category name. */
export declare function addonsOfOffer(ratePlanId: string, date: string, context: AnswerContext): Record<string, unknown[]>;
/** A price record of an amount in euro cents, in the context's currency. */
export declare function priceIn(context: AnswerContext, euroCents: number): { amount: number; subunitDivisor: number; currency: string };
