import { path, loadRecord, type RequestDescriptor } from "../operation";
import type { TunnelBookingDTO } from "../schemas/booking";

interface Input {
  bookingUuid: string;
  data: {
    /** "" when there is no request. */
    customerComment: string;
    specialRequestBody?: string;
    specialRequestCategory?: string;
    specialRequestSubCategory?: string;
    /** "HH:mm" */
    arrivalTime?: string;
    termsAndConditionsOfUse: boolean;
    newsletterSubscription: boolean;
  };
}

export const updateBookingDetailRequest = ({ bookingUuid, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/order/${bookingUuid}`,
  data,
});

/** Saves the guest's choices for the stay. An arrival time or special request that is left out is cleared. */
export const updateBookingDetail = (input: Input) =>
  loadRecord<TunnelBookingDTO>(updateBookingDetailRequest(input), ["bookingUuid"]);
