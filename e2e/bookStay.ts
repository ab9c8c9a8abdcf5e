import { confirmBookingRequest } from "@/api/orders/confirmBooking";
import { createCustomerOrderRequest } from "@/api/orders/createCustomerOrder";
import { updateBookingDetailRequest } from "@/api/orders/updateBookingDetail";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { LoginUserOutput } from "@/api/schemas/users";
import { loginUserRequest } from "@/api/users/loginUser";

import { SEED_PASSWORD } from "../backend/seed";
import type { SomeOffer } from "../backend/testing/someOffer";
import type { Journey } from "./journey";
import { senderOf } from "./senderOf";

interface Wishes {
  quantity?: number;
  /** Quantities by add-on id. */
  addons?: Record<string, number>;
  arrivalTime?: string;
}

/** A confirmed booking of noor's, made with the app's own requests: for journeys that begin after the checkout. */
export async function bookStay(
  it: Pick<Journey, "address">,
  { ratePlanId, ratePlanPolicyUuid, checkinDate }: Omit<SomeOffer, "hotel">,
  { quantity = 1, addons = {}, arrivalTime }: Wishes = {},
): Promise<TunnelBookingDTO> {
  const send = senderOf(it);
  const login = { username: "noor@zelmor.example", password: SEED_PASSWORD };
  const { apiToken, customer } = await send<LoginUserOutput>(loginUserRequest({ data: login }));
  const { bookingUuid } = await send<TunnelBookingDTO>(
    createCustomerOrderRequest({
      apiToken: btoa(`${apiToken}:${customer.accountId}`),
      data: { ratePlanUuid: ratePlanId, ratePlanPolicyUuid, checkinDate, quantity, addons, origin: 8 },
    }),
  );
  const wishes = { customerComment: "", termsAndConditionsOfUse: true, newsletterSubscription: false };
  await send(updateBookingDetailRequest({ bookingUuid, data: { ...wishes, arrivalTime } }));
  return send(confirmBookingRequest({ bookingUuid }));
}
