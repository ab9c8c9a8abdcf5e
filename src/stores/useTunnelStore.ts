/** What the guest is booking. In memory only, and kept after payment: the confirmation still reads it. */
import { create } from "zustand";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { CommercialType } from "@/api/schemas/enums";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";

/** The offer chosen for checkout. */
export interface TunnelContext {
  hotel: HotelDTO;
  ratePlan: RatePlanDTO;
  /** The chosen payment and cancellation policy of the rate plan. */
  ratePlanPolicyUuid: string;
  checkinDate: Date;
  /** The chosen policy's payment type. */
  paymentProvider: string;
  commercialType: CommercialType;
  /** Day passes and restored carts only. */
  quantity?: number;
  /** Count by add-on id; absent when none was chosen. */
  addons?: Record<string, number>;
}

/** The list from which the guest opened the hotel. */
export type SourceStack = "SEARCH" | "FAVORITES";

interface TunnelData {
  bookingUuid?: string;
  booking?: TunnelBookingDTO;
  context?: TunnelContext;
  sourceStack?: SourceStack;
}

interface TunnelActions {
  setBookingUuid: (bookingUuid: string) => void;
  setBooking: (booking: TunnelBookingDTO) => void;
  /** Starts a new checkout: the previous one's booking is dropped. */
  setContext: (context: TunnelContext) => void;
  /** The checkout in use is this one: its offer, and its booking once there is one. */
  holdCheckout: (context: TunnelContext, booking: TunnelBookingDTO | undefined) => void;
  setSourceStack: (sourceStack: SourceStack) => void;
  /** The booking holds name, e-mail and phone; the chosen offer stays, and the checkout goes on with it. */
  forgetBooking: () => void;
  reset: () => void;
}

const NO_BOOKING = { bookingUuid: undefined, booking: undefined, context: undefined };

export const useTunnelStore = create<TunnelData & TunnelActions>((set) => ({
  ...NO_BOOKING,
  sourceStack: undefined,
  setBookingUuid: (bookingUuid) => set({ bookingUuid }),
  setBooking: (booking) => set({ booking }),
  setContext: (context) => set({ ...NO_BOOKING, context }),
  holdCheckout: (context, booking) => set({ ...NO_BOOKING, context, booking }),
  setSourceStack: (sourceStack) => set({ sourceStack }),
  forgetBooking: () => set({ bookingUuid: undefined, booking: undefined }),
  reset: () => set({ ...NO_BOOKING, sourceStack: undefined }),
}));

/** The server's word on the booking counts before what the guest chose. */
export function getTunnelCommercialType(): CommercialType | undefined {
  const { booking, context } = useTunnelStore.getState();
  // Answers aren't checked against their schemas, and every checkout event asks here.
  return booking?.offer?.commercialType || context?.commercialType;
}
