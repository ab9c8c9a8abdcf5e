import { useIsMutating, useMutation } from "@tanstack/react-query";

import { canBookOffer } from "@/api/bookings/canBookOffer";
import { isHttpFailure } from "@/api/clients";
import { captureSentryError } from "@/errors/captureSentryError";

const CAN_CREATE_BOOKING_KEY = ["can-create-booking"] as const;

interface Question {
  ratePlanUuid: string;
  /** "yyyy-MM-dd" */
  checkinDate: string;
  ratePlanPolicyUuid?: string;
  /** Of day passes. */
  quantity?: number;
  /** Count by add-on id. */
  addons?: Record<string, number>;
}

/** Sold out meanwhile: that is an answer, not a fault. */
const isExpected = (error: unknown) =>
  isHttpFailure(error) &&
  (error.response?.data as { message?: unknown } | undefined)?.message ===
    "error.booking.no.availability.found";

/** Asks whether an offer can still be booked; a refusal rejects. */
export function useCanCreateBooking() {
  return useMutation({
    mutationKey: CAN_CREATE_BOOKING_KEY,
    retry: false,
    mutationFn: ({ ratePlanUuid, ...params }: Question) => canBookOffer({ offerId: ratePlanUuid, params }),
    onError: (error) => {
      if (!isExpected(error)) captureSentryError(error, "Error while checking if booking can be created");
    },
  });
}

/** While any offer of the app is being checked. */
export const useCanCreateBookingLoading = (): boolean =>
  useIsMutating({ mutationKey: CAN_CREATE_BOOKING_KEY }) > 0;
