import { path, send, withQueryText, type RequestDescriptor } from "../operation";
import type { CanBookOfferOutput } from "../schemas/bookings";
import { withAddonKeys, type OfferChoice } from "./offerChoice";

/** Asks the server for refusals with business codes. */
const REFACTO_TUNNEL_ERROR = "features%5Brefacto-tunnel-error%5D=true";

interface Input {
  /** A rate plan's id. */
  offerId: string;
  params: OfferChoice;
}

export const canBookOfferRequest = ({ offerId, params }: Input): RequestDescriptor => ({
  method: "get",
  url: withQueryText(path`/bookings/offers/${offerId}/can-book`, REFACTO_TUNNEL_ERROR),
  params: withAddonKeys(params),
});

/** Resolves when the offer can be booked; a refusal rejects. */
export const canBookOffer = (input: Input) => send<CanBookOfferOutput>(canBookOfferRequest(input));
