import { useMutation } from "@tanstack/react-query";

import { canBookOffer } from "@/api/bookings/canBookOffer";
import { captureSentryError } from "@/errors/captureSentryError";
import { isSoldOut } from "@/services/offers/isSoldOut";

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

/** Asks whether an offer can still be booked; a refusal rejects. */
export function useCanCreateBooking() {
  return useMutation({
    retry: false,
    mutationFn: ({ ratePlanUuid, ...params }: Question) => canBookOffer({ offerId: ratePlanUuid, params }),
    onError: (error) => {
      if (!isSoldOut(error)) captureSentryError(error, "Error while checking if booking can be created");
    },
  });
}
