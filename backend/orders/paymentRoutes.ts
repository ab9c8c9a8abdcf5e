/**
 * Paying for an order. No money moves: a payment goes through unless its card or method says otherwise ("declined"), and
 * asks for a further step of the guest when it says "action".
 */
import { randomUUID } from "node:crypto";

import type { FastifyInstance, FastifyRequest } from "fastify";
import { z } from "zod";

import type { AdyenCheckoutResult, StripeCheckoutResult } from "@/api/schemas/payments";

import type { BackendContext } from "../context";
import { readBody } from "../http/body";
import { Refusal } from "../http/refusal";
import { coded, OrderDesk } from "./desk";

/** Methods whose payment goes on in another app or on another page. */
const REDIRECT_METHODS = ["alipay", "alipay_hk", "payme", "paynow", "grabpay_SG", "ideal"];

const METHODS_BY_COUNTRY: Record<string, string[]> = {
  SG: ["paynow", "grabpay_SG", "alipay"],
  HK: ["payme", "alipay_hk", "alipay"],
  NL: ["ideal"],
};

const vendorPayment = z.looseObject({
  returnUrl: z.string().optional(),
  paymentMethod: z.looseObject({ type: z.string(), holderName: z.string().optional() }).optional(),
});

export function registerPaymentRoutes(api: FastifyInstance, context: BackendContext): void {
  const desk = new OrderDesk(context);
  const orderOf = (request: FastifyRequest) =>
    desk.orderOf((request.params as { uuid: string }).uuid, "14001");

  api.post("/order/:uuid/stripe/checkout", (request): StripeCheckoutResult => {
    const order = orderOf(request);
    desk.assertPayable(order, "stripe");
    const given = readBody(
      request,
      z.object({ paymentMethodId: z.string().optional(), paymentIntentId: z.string().optional() }),
    );
    const paid: StripeCheckoutResult = { requiresAction: false, paymentGatewayClientSecret: "" };
    if (!given.paymentMethodId && !given.paymentIntentId) throw coded("15001", 400);
    if (given.paymentIntentId && given.paymentIntentId !== order.payment?.id) throw coded("15001", 400);
    // The same payment asked about again, after an answer that got lost.
    if (order.isPaid && given.paymentIntentId) return paid;
    if (given.paymentMethodId?.includes("declined")) return { ...paid, error: "Your card was declined." };
    if (given.paymentMethodId?.includes("action") && !given.paymentIntentId) {
      return { requiresAction: true, paymentGatewayClientSecret: order.payment?.clientSecret ?? "" };
    }
    const method = given.paymentMethodId ?? given.paymentIntentId ?? "";
    desk.completePayment(order, method, context.requestContext(request));
    return paid;
  });

  api.get("/bookings/:uuid/pci/request-card-entry-form-url", (request) => {
    const order = orderOf(request);
    desk.assertPayable(order, "pci-booking");
    return { cardEntryFormUrl: `${context.originOf(request)}/web/card-entry/${order.uuid}` };
  });

  api.post("/order/:uuid/pci/checkout", (request) => {
    const order = orderOf(request);
    desk.assertPayable(order, "pci-booking");
    const { pciToken } = readBody(
      request,
      z.object({ pciToken: z.string().min(1), cardType: z.string().nullable().default(null) }),
    );
    if (pciToken.includes("declined"))
      throw new Refusal(500, { message: "error.payment.declined.processing_error" });
    const reader = context.requestContext(request);
    desk.completePayment(order, pciToken, reader);
    return desk.read(order, reader);
  });

  api.get("/order/:uuid/adyen/payment-methods", (request) => {
    const order = orderOf(request);
    desk.assertPayable(order, "adyen");
    const { countryCode } = desk.read(order, context.requestContext(request)).hotel;
    const regional = Object.hasOwn(METHODS_BY_COUNTRY, countryCode) ? METHODS_BY_COUNTRY[countryCode]! : [];
    return {
      paymentMethods: ["scheme", "googlepay", "applepay", ...regional].map((type) => ({ type, name: type })),
    };
  });

  api.get("/order/:uuid/adyen/config", (request) => {
    orderOf(request);
    return { environment: "test", clientKey: "test_localbackend" };
  });

  api.post("/order/:uuid/adyen/checkout", (request): AdyenCheckoutResult => {
    const order = orderOf(request);
    desk.assertPayable(order, "adyen");
    const { data } = readBody(request, z.object({ data: vendorPayment, isValid: z.boolean() }));
    const { type = "scheme", holderName = "" } = data.paymentMethod ?? {};
    if (holderName.toLowerCase().includes("declined")) return refused;
    if (type === "paynow")
      return { action: { type: "qrCode", paymentMethodType: type, qrCodeData: order.uuid } };
    if (REDIRECT_METHODS.includes(type)) {
      const back = new URLSearchParams({ returnUrl: data.returnUrl ?? "" });
      const url = `${context.originOf(request)}/web/bank/${order.uuid}?${back}`;
      return { action: { type: "redirect", method: "GET", paymentMethodType: type, url } };
    }
    // This vendor takes each call for a payment of its own.
    desk.completePayment(order, `${type} ${randomUUID()}`, context.requestContext(request));
    return { status: "received", resultCode: "Authorised" };
  });

  api.post("/order/:uuid/adyen/payment-details", (request): AdyenCheckoutResult => {
    const order = orderOf(request);
    desk.assertPayable(order, "adyen");
    const { details } = readBody(
      request,
      z.looseObject({ details: z.looseObject({ redirectResult: z.string().optional() }).optional() }),
    );
    if (details?.redirectResult?.includes("declined")) return refused;
    const method = details?.redirectResult ?? "details";
    desk.completePayment(order, method, context.requestContext(request));
    return { status: "received", resultCode: "Authorised" };
  });
}

const refused: AdyenCheckoutResult = { status: "refused", resultCode: "Refused", refusalReason: "Refused" };
