import { randomUUID } from "node:crypto";

import type { FastifyInstance, FastifyRequest } from "fastify";

import type { BackendContext } from "../context";
import { notFound } from "../http/refusal";

/** Percentages by the guest's country; elsewhere gift cards have no discount. */
const DISCOUNTS: Record<string, number> = { FR: 15, GB: 10, DE: 10, ES: 10, SG: 20 };

/** Gift cards are bought on the web page that the app opens; the app itself only asks for the discount. */
export function registerGiftCardRoutes(api: FastifyInstance, context: BackendContext): void {
  function cardOf(request: FastifyRequest): { uuid: string; isPaid: boolean } {
    const card = context.state.giftCards.get((request.params as { uuid: string }).uuid);
    if (!card) throw notFound("There is no such gift card.");
    return card;
  }
  const pay = (request: FastifyRequest) => {
    cardOf(request).isPaid = true;
    return { status: "received" };
  };

  api.get("/loyalty/gift-card/discount", () => ({
    discount: Object.fromEntries(
      Object.entries(DISCOUNTS).map(([country, promotionRate]) => [country, { promotionRate }]),
    ),
  }));

  api.post("/loyalty/gift-card", (_request, reply) => {
    const uuid = randomUUID();
    context.state.giftCards.set(uuid, { uuid, isPaid: false });
    return reply.code(201).send({ giftCardUuid: uuid, stripePublishableKey: "pk_local_gift_card" });
  });
  api.get("/loyalty/gift-card/:uuid", cardOf);
  api.get("/loyalty/gift-card/:uuid/adyen-config", (request) => {
    cardOf(request);
    return { environment: "test", clientKey: "test_local" };
  });
  api.get("/loyalty/gift-card/:uuid/adyen/online-payment-methods", (request) => {
    cardOf(request);
    return { paymentMethods: [{ type: "scheme", name: "Card" }] };
  });
  api.post("/loyalty/gift-card/:uuid/stripe/checkout", pay);
  api.post("/loyalty/gift-card/:uuid/adyen/checkout", pay);
  api.post("/loyalty/gift-card/:uuid/adyen/payment-details", pay);
}
