/** Destinations: autocomplete and top cities. */
import { z } from "zod";

import { PositionSchema } from "./values";

export const GetAutocompleteOutputSchema = z.object({
  hotels: z.array(
    z.object({
      hotelId: z.number(),
      /** Parts separated by commas. */
      address: z.string(),
      /** The matched letters may stand in bold tags. */
      name: z.string(),
      place_name: z.string(),
      /** Web path of the hotel page, whose slug follows the first segment. */
      url: z.string(),
      _geoloc: PositionSchema,
    }),
  ),
  other: z.array(
    z.object({
      /** Becomes the search's `placeId`. */
      geohash: z.string(),
      isAddress: z.boolean().optional(),
      isPoi: z.boolean().optional(),
      place_name: z.string(),
      sluggable_place_name: z.string(),
      location: z.string().optional(),
      type: z.enum(["address", "trainstation", "airport", "subway", "hotel", "city"]),
      position: PositionSchema,
    }),
  ),
});
export type GetAutocompleteOutput = z.infer<typeof GetAutocompleteOutputSchema>;
export type AutocompleteHotel = GetAutocompleteOutput["hotels"][number];
export type AutocompletePlace = GetAutocompleteOutput["other"][number];

export const GetAutocompleteMakeSearchUrlOutputSchema = z.object({
  slug: z.string(),
  placeId: z.string().optional(),
  country: z.string().optional(),
  city: z.string().optional(),
  selectedAddress: z.string().optional(),
});
export type GetAutocompleteMakeSearchUrlOutput = z.infer<typeof GetAutocompleteMakeSearchUrlOutputSchema>;

export const GetTopCitiesByHostOutputSchema = z.array(
  z.object({
    id: z.number(),
    title: z.string(),
    citySlug: z.string(),
    bestSlug: z.string(),
    countryId: z.number(),
    url: z.string(),
    img: z.string(),
    titles: z.object({
      en: z.string(),
      fr: z.string(),
      it: z.string(),
      nl: z.string(),
      de: z.string(),
      es: z.string(),
      "pt-BR": z.string(),
      "pt-PT": z.string(),
      ru: z.string(),
      "zh-HK": z.string(),
      "zh-TW": z.string(),
      "th-TH": z.string(),
      "zh-SG": z.string(),
      "ko-KR": z.string(),
    }),
  }),
);
export type GetTopCitiesByHostOutput = z.infer<typeof GetTopCitiesByHostOutputSchema>;
