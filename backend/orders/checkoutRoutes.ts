import type { FastifyInstance, FastifyRequest } from "fastify";
import { z } from "zod";

import type { BackendContext } from "../context";
import { readBody } from "../http/body";
import { queryNumber, queryQuantities, queryText } from "../http/query";
import { invalid } from "../http/refusal";
import { coded, OrderDesk } from "./desk";
import { isBooking, type OrderedOffer } from "./orders";

const day = z.iso.date();
const quantities = z.record(z.string(), z.number().int().min(0).max(5));
const orderSchema = z.object({
  ratePlanUuid: z.string(),
  ratePlanPolicyUuid: z.string().optional(),
  checkinDate: day,
  quantity: z.number().int().min(1).nullish(),
  addons: quantities.nullish(),
  origin: z.number().default(8),
});
const guestOrderSchema = orderSchema.extend({
  guestFirstName: z.string().min(1),
  guestLastName: z.string().min(1),
  guestPhoneNumber: z.string().min(1),
  customerUuid: z.string(),
});
const detailSchema = z.object({
  customerComment: z.string().default(""),
  specialRequestBody: z.string().optional(),
  specialRequestCategory: z.string().optional(),
  specialRequestSubCategory: z.string().optional(),
  arrivalTime: z
    .string()
    .regex(/^([01]\d|2[0-3]):[0-5]\d$/)
    .optional(),
  termsAndConditionsOfUse: z.literal(true),
  newsletterSubscription: z.boolean().default(false),
});
/** The survey is sent in two parts. */
const surveySchema = z.union([
  z.strictObject({
    segment: z.enum(["leisure", "transit", "work", "privacy", "other"]),
    comment: z.string(),
  }),
  z.strictObject({ isReachable: z.boolean() }),
]);

const offerOf = (given: z.infer<typeof orderSchema>): OrderedOffer => ({
  ratePlanId: given.ratePlanUuid,
  ratePlanPolicyUuid: given.ratePlanPolicyUuid,
  checkinDate: given.checkinDate,
  quantity: given.quantity ?? 1,
  addons: given.addons ?? {},
});

function offerInQuery(ratePlanId: string | undefined, { query }: FastifyRequest): OrderedOffer {
  const checkinDate = day.safeParse(queryText(query, "checkinDate"));
  if (!ratePlanId || !checkinDate.success) throw invalid("An offer and its day are needed.");
  return {
    ratePlanId,
    ratePlanPolicyUuid: queryText(query, "ratePlanPolicyUuid"),
    checkinDate: checkinDate.data,
    quantity: queryNumber(query, "quantity") ?? 1,
    addons: queryQuantities(query, "addons"),
  };
}

/** From the choice of an offer to its confirmation; paying has routes of its own. */
export function registerCheckoutRoutes(api: FastifyInstance, context: BackendContext): void {
  const desk = new OrderDesk(context);
  const uuidOf = (request: FastifyRequest) => (request.params as { uuid: string }).uuid;

  api.get("/bookings/offers/:offerId/can-book", (request) => {
    const { offerId } = request.params as { offerId: string };
    const { ratePlan, hotel } = desk.checkOffer(
      offerInQuery(offerId, request),
      context.requestContext(request),
    );
    return { id: hotel.id, uuid: ratePlan.id };
  });

  api.get("/order/preview", (request) =>
    desk.preview(
      offerInQuery(queryText(request.query, "ratePlanUuid"), request),
      context.requestContext(request),
    ),
  );

  api.post("/order", (request, reply) => {
    const account = context.state.accounts.authenticate(request.headers.authorization);
    const given = readBody(request, orderSchema);
    const reader = context.requestContext(request);
    const { accountId, email, firstName, lastName, phone } = account;
    const guest = { accountId, email, firstName, lastName, phoneNumber: phone.e164, isAnonymous: false };
    const order = desk.create(offerOf(given), guest, given.origin, reader);
    return reply.code(201).send(desk.read(order, reader));
  });

  api.post("/order/guest", (request, reply) => {
    const given = readBody(request, guestOrderSchema);
    const account = context.state.accounts.byAccountId(given.customerUuid);
    // An order in somebody's name needs that person's credentials.
    if (!account || account.password) throw coded("13003", 400);
    const reader = context.requestContext(request);
    const guest = {
      accountId: account.accountId,
      isAnonymous: true,
      email: account.email,
      firstName: given.guestFirstName,
      lastName: given.guestLastName,
      phoneNumber: given.guestPhoneNumber,
    };
    const order = desk.create(offerOf(given), guest, given.origin, reader);
    return reply.code(201).send(desk.read(order, reader));
  });

  api.put("/order/:uuid", (request) => {
    const order = desk.orderOf(uuidOf(request));
    desk.assertOpen(order);
    const given = readBody(request, detailSchema);
    const reader = context.requestContext(request);
    order.comment = given.customerComment;
    order.arrivalTime = given.arrivalTime;
    order.specialRequest = given.specialRequestCategory
      ? {
          category: given.specialRequestCategory,
          subCategory: given.specialRequestSubCategory ?? "",
          body: given.specialRequestBody ?? "",
          sendDate: reader.now.toISOString(),
        }
      : undefined;
    order.hasAcceptedTerms = true;
    const account = context.state.accounts.byAccountId(order.guest.accountId);
    if (account) account.isSubscribed = given.newsletterSubscription;
    const record = desk.read(order, reader);
    // Who pays online is known by the payment.
    if (record.customerVerificationRequested && record.onlinePayment.type === "none") {
      desk.sendCode(order, reader.now);
    }
    return desk.read(order, reader);
  });

  api.put("/order/:uuid/promotion-code", (request) => {
    const order = desk.orderOf(uuidOf(request));
    desk.assertOpen(order);
    const reader = context.requestContext(request);
    desk.applyCode(
      order,
      readBody(request, z.object({ promoCode: z.string().nullable() })).promoCode,
      reader,
    );
    return desk.read(order, reader);
  });

  api.put("/order/:uuid/addon", (request) => {
    const order = desk.orderOf(uuidOf(request));
    desk.assertOpen(order);
    const { addonId, quantity } = readBody(request, z.object({ addonId: z.string(), quantity: z.number() }));
    const reader = context.requestContext(request);
    desk.setAddons(order, { [addonId]: quantity }, reader);
    return desk.read(order, reader);
  });

  api.patch("/order/:uuid/customer-survey", (request) => {
    const order = desk.orderOf(uuidOf(request));
    if (!isBooking(order)) throw coded("13008");
    order.survey = { ...order.survey, ...readBody(request, surveySchema) };
    return order.survey;
  });

  api.post("/order/:uuid/payment-request", (request) => {
    const order = desk.orderOf(uuidOf(request), "14001");
    const reader = context.requestContext(request);
    desk.requestPayment(order, reader);
    return desk.read(order, reader);
  });

  api.post("/order/:uuid/confirm", (request) => {
    const order = desk.orderOf(uuidOf(request), "17001");
    const reader = context.requestContext(request);
    desk.confirm(order, reader);
    return desk.read(order, reader);
  });

  api.post("/order/:uuid/confirm-sms", (request) => {
    const order = desk.orderOf(uuidOf(request), "17001");
    const reader = context.requestContext(request);
    desk.confirmWithCode(
      order,
      readBody(request, z.object({ confirmationCode: z.string() })).confirmationCode,
      reader,
    );
    return desk.read(order, reader);
  });
}
