/** Of "/hotel/[slug]". A type, since the router takes no interface. */
// eslint-disable-next-line @typescript-eslint/consistent-type-definitions
export type HotelRouteParams = {
  slug: string;
  /** "yyyy-MM-dd" */
  checkinDate?: string;
  /** The place, from 0, of the time slot to which the page scrolls. */
  timeslotIndex?: string;
  /** The name of the Lumivale experience to which it scrolls instead. */
  experience?: string;
};
