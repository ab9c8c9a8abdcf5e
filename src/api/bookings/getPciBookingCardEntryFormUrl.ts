import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { GetPciBookingCardEntryFormUrlOutput } from "../schemas/bookings";

interface Input {
  bookingUuid: string;
  /** `hostname` is the web site's root address. */
  params: { hostname: string };
}

export const getPciBookingCardEntryFormUrlRequest = ({ bookingUuid, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/bookings/${bookingUuid}/pci/request-card-entry-form-url`,
  params,
});

export const getPciBookingCardEntryFormUrl = (input: Input) =>
  loadRecord<GetPciBookingCardEntryFormUrlOutput>(getPciBookingCardEntryFormUrlRequest(input), [
    "cardEntryFormUrl",
  ]);
