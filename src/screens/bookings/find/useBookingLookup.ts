import { zodResolver } from "@hookform/resolvers/zod";
import { useNavigation, useRouter } from "expo-router";
import { useEffect, useState } from "react";
import { useForm } from "react-hook-form";

import { logReservationsNotLoggedConsultAttempt } from "@/analytics/events/catalogue";
import { getBookingToCancelOffline } from "@/api/bookings/getBookingToCancelOffline";
import { isHttpFailure } from "@/api/clients";
import type { BookingDTO } from "@/api/schemas/bookings";
import { toE164 } from "@/design-system/inputs/phoneNumbers";
import { getFailureKind } from "@/errors/getFailureKind";
import { getErrorDetail } from "@/errors/httpFailures";
import { useOneAtATime } from "@/hooks";
import { locales } from "@/platform/locales";
import { productAnalytics } from "@/platform/product-analytics";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { lookupRules, type LookupValues } from "./lookupRules";

export type VerificationMethod = "email" | "phoneNumber";

/** Finds a booking by its reference and opens it. */
export function useBookingLookup(bookingRef: string | undefined) {
  const router = useRouter();
  const navigation = useNavigation();
  const [country, setCountry] = useState(() => locales.country() ?? "FR");
  const [method, setMethod] = useState<VerificationMethod>("email");
  const [isNotFound, setNotFound] = useState(false);
  const { control, formState, handleSubmit, setValue } = useForm<LookupValues>({
    resolver: zodResolver(lookupRules(country)),
    mode: "onChange",
    // Half an address is no mistake yet.
    delayError: 800,
    defaultValues: { bookingReference: bookingRef ?? "", email: "", phoneNumber: "" },
  });
  const { isBusy: isSubmitting, run } = useOneAtATime();

  // The tab stays open: a later link may name another booking.
  useEffect(() => {
    if (bookingRef) setValue("bookingReference", bookingRef, { shouldValidate: true });
  }, [bookingRef, setValue]);

  const find = handleSubmit(async ({ bookingReference, email, phoneNumber }) => {
    setNotFound(false);
    const tell = (didSucceed: boolean) =>
      productAnalytics.track("bookings__find_my_booking_submit", {
        didSucceed,
        bookingRef: bookingReference,
        verificationMethod: method,
      });
    try {
      const booking = await getBookingToCancelOffline({
        bookingReference,
        params: {
          email: email || undefined,
          phoneNumber: phoneNumber ? toE164(phoneNumber, country) : undefined,
        },
      });
      logReservationsNotLoggedConsultAttempt(toLookupEvent(booking));
      tell(true);
      // A guest who went elsewhere while the answer was on its way stays there.
      if (!navigation.isFocused()) return;
      router.navigate({ pathname: "/reservation/details", params: { bookingUuid: booking.bookingUuid } });
    } catch (error) {
      logReservationsNotLoggedConsultAttempt({
        statusCode: isHttpFailure(error) ? error.response?.status : undefined,
      });
      tell(false);
      if (isBookingUnknown(error)) setNotFound(true);
      else if (navigation.isFocused()) tellGeneralFailure(error);
    }
  });

  return {
    control,
    country,
    setCountry,
    method,
    /** Only one of the two is ever sent. */
    chooseMethod: (chosen: VerificationMethod) => {
      if (chosen === method) return;
      setMethod(chosen);
      setNotFound(false);
      setValue(method, "", { shouldValidate: true });
    },
    isNotFound,
    isSubmitting,
    canSubmit: formState.isValid && !isSubmitting,
    /** Also for the keyboard's own key, which can be pressed again while the answer is awaited. */
    submit: () => void run(find),
  };
}

/** The server has looked and says so; a server that fails knows nothing about the booking. */
const isBookingUnknown = (error: unknown): boolean =>
  getFailureKind(error) === "refused" && !!getErrorDetail(error);

const toLookupEvent = (booking: BookingDTO) => ({
  bookingNumber: booking.bookingRef,
  email: booking.customerEmail,
  phoneNumber: booking.customerPhoneNumber,
  customerUid: booking.customerId,
  reservationStatus: booking.bookingStatus,
  hotelId: booking.hotelId,
  offerId: booking.offerId,
  bookingDate: booking.offerCheckinDate,
  checkinTime: booking.bookingArrivalTime,
  checkoutTime: booking.offerTimeslot?.end,
});
