import type { FastifyInstance, FastifyRequest } from "fastify";
import { z } from "zod";

import type { BookingDTO } from "@/api/schemas/bookings";

import { normalEmail } from "../accounts/accounts";
import type { BackendContext, RequestContext } from "../context";
import { timeText } from "../hotels/dates";
import { readBody } from "../http/body";
import { pageOf } from "../http/pages";
import { queryText } from "../http/query";
import { invalid, notFound, Refusal } from "../http/refusal";
import { OrderDesk } from "./desk";
import { isBooking, isLive, type Order } from "./orders";

const PER_PAGE = 6;

/** A booking after the checkout: read, listed, found by its reference, changed, cancelled and shared. */
export function registerBookingRoutes(api: FastifyInstance, context: BackendContext): void {
  const desk = new OrderDesk(context);
  const orderOf = (request: FastifyRequest) => desk.orderOf((request.params as { uuid: string }).uuid);
  const signedIn = (request: FastifyRequest) =>
    context.state.accounts.authenticate(request.headers.authorization);

  api.get("/tunnel/booking/:uuid", (request) => desk.read(orderOf(request), context.requestContext(request)));

  api.get("/users/orders", (request) => {
    const account = signedIn(request);
    const reader = context.requestContext(request);
    const before = queryText(request.query, "checkout-before");
    const after = queryText(request.query, "checkin-after");
    const bookings = context.state.orders
      .bookingsOf(account.accountId)
      .filter(({ isHidden, checkinDate }) => {
        return !isHidden && (!before || checkinDate < before) && (!after || checkinDate >= after);
      })
      // The next stay first; in the past, the latest.
      .sort((one, other) => one.checkinDate.localeCompare(other.checkinDate) * (after ? 1 : -1));
    const { items, pagination } = pageOf(bookings, request.query, PER_PAGE);
    return { bookings: items.map((order) => desk.read(order, reader)), pagination };
  });

  function findByReference(request: FastifyRequest): Order {
    const { reference } = request.params as { reference: string };
    const email = queryText(request.query, "email");
    const phoneNumber = queryText(request.query, "phoneNumber");
    const order = context.state.orders.byReference(reference);
    const isGuest =
      (email !== undefined && order?.guest.email === normalEmail(email)) ||
      (phoneNumber !== undefined && order?.guest.phoneNumber === phoneNumber);
    // One answer for both, so that nobody learns which references exist.
    if (!order || !isGuest) throw notFound("No booking was found with these details.");
    return order;
  }

  api.get("/order/:reference/can-cancel", (request) => foundBooking(findByReference(request), desk, context));

  api.get("/users/order/:reference/can-cancel", (request) => {
    const account = signedIn(request);
    const { reference } = request.params as { reference: string };
    const order = context.state.orders.byReference(reference);
    if (order?.guest.accountId !== account.accountId)
      throw notFound("No booking was found with these details.");
    return { bookingUuid: order.uuid };
  });

  api.put("/bookings/:uuid/cancel", (request) => {
    const order = orderOf(request);
    readBody(
      request,
      z.object({
        reasonCode: z.union([z.string(), z.number()]),
        reasonMessage: z.string().default(""),
        origin: z.number(),
      }),
    );
    const reader = context.requestContext(request);
    desk.cancel(order, reader);
    return desk.read(order, reader);
  });

  api.put("/bookings/:uuid/change-date", (request) => {
    const { changeDate } = readBody(request, z.object({ changeDate: z.iso.date(), origin: z.number() }));
    const reader = context.requestContext(request);
    return desk.read(desk.changeDate(orderOf(request), changeDate, reader), reader);
  });

  api.put("/bookings/:uuid/addons", (request) => {
    const order = orderOf(request);
    const { addons, persist } = readBody(
      request,
      z.object({ addons: z.record(z.string(), z.number()), persist: z.boolean() }),
    );
    const reader = context.requestContext(request);
    if (!desk.read(order, reader).canChangeDate) throw invalid("This booking can no longer be changed.");
    // Without `persist` only a copy changes: the answer is a price, not a booking.
    const changed = persist ? order : { ...order };
    desk.setAddons(changed, addons, reader);
    return desk.read(changed, reader);
  });

  api.post("/bookings/:uuid/share", (request, reply) => {
    const given = readBody(
      request,
      z.object({
        templateId: z.number().nullish(),
        toFirstname: z.string(),
        toLastname: z.string(),
        toEmail: z.email(),
        fromFirstname: z.string(),
        message: z.string(),
        showPrice: z.boolean(),
      }),
    );
    desk.share(orderOf(request), given.toEmail, `${given.fromFirstname}: ${given.message}`, context.now());
    return reply.code(201).send({ isShared: true });
  });

  api.put("/bookings/:uuid/confirmation-email", (request) => {
    const order = orderOf(request);
    const { email } = readBody(request, z.object({ email: z.email() }));
    if (!isLive(order)) throw invalid("The order is not in a status that can resent the confirmation email.");
    desk.sendConfirmation(order, email, context.now());
    return { isSent: true };
  });

  api.get("/bookings/:uuid/confirmation/sms", (request) => {
    const order = orderOf(request);
    const text = `Your booking ${order.reference} on ${order.checkinDate}`;
    context.state.outbox.send("SMS", order.guest.phoneNumber, text, context.now());
    return { isSent: true };
  });

  api.put("/bookings/:uuid/anonymize", (request) => {
    const order = orderOf(request);
    readBody(request, z.object({ anonymize: z.literal(true) }));
    order.isHidden = true;
    return { anonymize: true };
  });

  api.patch("/bookings/:uuid/special-request", (request) => {
    const order = orderOf(request);
    const given = readBody(
      request,
      z.object({ arrivalTime: z.string().nullish(), comment: z.string().default("") }),
    );
    order.arrivalTime = given.arrivalTime ?? undefined;
    order.comment = given.comment;
    return desk.read(order, context.requestContext(request));
  });

  api.patch("/bookings/:uuid/declare-no-show-disputed", (request) => {
    const order = orderOf(request);
    if (order.marking !== "not-shown") throw invalid("Only a no-show can be disputed.");
    order.marking = "not-shown-disputed";
    return desk.read(order, context.requestContext(request));
  });

  // No screen calls these; they answer so that every operation has its place.
  api.patch("/booking/:uuid/update-context-data", (request) => ({ bookingUuid: orderOf(request).uuid }));
  api.patch("/bookings/:uuid/pci/update-pci-booking-token", (request) => ({
    bookingUuid: orderOf(request).uuid,
  }));
  api.post("/bookings/:uuid/pci/reload-pci-booking-token", (request) => ({
    bookingUuid: orderOf(request).uuid,
  }));
}

function foundBooking(order: Order, desk: OrderDesk, context: BackendContext): BookingDTO {
  const reader: RequestContext = { language: "en", currency: "EUR", now: context.now() };
  const { offer, hotel } = desk.read({ ...order, hasNoTimeslot: false }, reader);
  const account = context.state.accounts.byAccountId(order.guest.accountId);
  if (!account || !isBooking(order))
    throw new Refusal(404, { detail: "No booking was found with these details." });
  return {
    offerId: order.ratePlanId,
    offerCheckinDate: order.checkinDate,
    offerTimeslot: { start: timeText(offer.timeslot!.start), end: timeText(offer.timeslot!.end) },
    bookingUuid: order.uuid,
    bookingRef: order.reference,
    bookingArrivalTime: order.arrivalTime ?? null,
    customerId: account.id,
    customerEmail: order.guest.email,
    customerPhoneNumber: order.guest.phoneNumber,
    bookingStatus: isLive(order) ? "order.marking.confirmed" : "order.marking.cancelled",
    hotelId: hotel.id,
  };
}
