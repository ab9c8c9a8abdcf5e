/** Of "/hotel/[slug]". A type, since the router takes no interface. */
// eslint-disable-next-line @typescript-eslint/consistent-type-definitions
export type HotelRouteParams = {
  slug: string;
  /** "yyyy-MM-dd" */
  checkinDate?: string;
  /** The hours of the time slot to which the page scrolls, as "14:00-18:00". */
  timeslot?: string;
  /** The slot's place, from 0, for links that know no more. */
  timeslotIndex?: string;
  /** The name of the Lumivale experience to which it scrolls instead. */
  experience?: string;
};
