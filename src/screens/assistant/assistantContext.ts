/** What the assistant is told about the guest, so that it needn't ask. */
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { PriceDTO, TimeOfDay } from "@/api/schemas/values";
import type { DevicePosition } from "@/platform/position/types";
import { productAnalytics } from "@/platform/product-analytics";

const MOST_BOOKINGS = 3;

interface BookingSummary {
  hotelName: string;
  hotelCity: string;
  price: PriceDTO;
  /** As "09:05-12:00". */
  timeslot?: string;
}

/** Written as JSON, which leaves out the fields without a value. */
export interface AssistantContext {
  amp_device_id?: string;
  amp_session_id?: number;
  favoriteHotelIds?: number[];
  geolocation?: { lat: number; lon: number };
  /** Newest first. */
  lastBookings?: BookingSummary[];
}

interface GuestData {
  favorites: number[];
  geolocation?: DevicePosition;
  bookings: (TunnelBookingDTO | null)[];
}

export function buildAssistantContext({ favorites, geolocation, bookings }: GuestData): AssistantContext {
  return {
    amp_device_id: productAnalytics.getDeviceId(),
    amp_session_id: productAnalytics.getSessionId(),
    favoriteHotelIds: orNothing(favorites),
    geolocation: geolocation && { lat: geolocation.latitude, lon: geolocation.longitude },
    lastBookings: orNothing(latest(bookings).map(toBookingSummary)),
  };
}

const orNothing = <Item>(list: Item[]): Item[] | undefined => (list.length > 0 ? list : undefined);

/** Answers aren't checked against their schemas, and an odd one must not cost the guest the assistant. */
const canBeTold = (booking: Partial<TunnelBookingDTO> | null): booking is TunnelBookingDTO =>
  !!booking?.hotel && !!booking.offer && !!booking.breakdown?.total;

function latest(bookings: (TunnelBookingDTO | null)[]): TunnelBookingDTO[] {
  return bookings
    .filter(canBeTold)
    .sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt))
    .slice(0, MOST_BOOKINGS);
}

export function toBookingSummary({ hotel, breakdown, offer }: TunnelBookingDTO): BookingSummary {
  return {
    hotelName: hotel.name,
    hotelCity: hotel.city,
    price: breakdown.total.customerPrice,
    timeslot: offer.timeslot ? `${toText(offer.timeslot.start)}-${toText(offer.timeslot.end)}` : undefined,
  };
}

const toText = ({ hour, minute }: TimeOfDay): string =>
  [hour, minute].map((part) => String(part).padStart(2, "0")).join(":");
