import type { FastifyInstance, FastifyRequest } from "fastify";
import { z } from "zod";

import type { ReservationReviewDTO } from "@/api/schemas/bookings";

import type { BackendContext } from "../context";
import { readBody } from "../http/body";
import { invalid, notFound } from "../http/refusal";
import { OrderDesk } from "./desk";
import type { Order } from "./orders";

const outOfFive = z.number().int().min(1).max(5);
const outOfTen = z.number().int().min(1).max(10);

/** The review that a guest writes after the stay, under an id of its own. */
export function registerReviewRoutes(api: FastifyInstance, context: BackendContext): void {
  const desk = new OrderDesk(context);
  const orderOf = (request: FastifyRequest) => {
    const order = context.state.orders.byReview((request.params as { uuid: string }).uuid);
    if (!order) throw notFound("There is no stay to review here.");
    return order;
  };
  const guestOf = (order: Order) => context.state.accounts.byAccountId(order.guest.accountId);

  api.get("/reviews/:uuid", (request): ReservationReviewDTO => {
    const order = orderOf(request);
    const { hotel, offer } = desk.read(order, context.requestContext(request));
    return {
      bookingUuid: order.uuid,
      hotelId: hotel.id,
      hotelSlug: hotel.slug,
      hotelName: hotel.name,
      hotelPhoto: hotel.mainPhoto,
      hotelCity: hotel.city,
      hotelStarRating: hotel.starRating,
      hotelAverageRating: hotel.reviewRatings.globalAverageRating ?? undefined,
      bookingCreationDate: order.createdAt.toISOString(),
      bookingOfferName: offer.offerName,
      bookingGuestFirstName: order.guest.firstName,
      bookingGuestLastName: order.guest.lastName,
      bookingGuestEmail: order.guest.email,
      hasCustomerPromoterScore: guestOf(order)?.hasPromoterScore ?? false,
    };
  });

  api.post("/reviews/:uuid", (request, reply) => {
    const order = orderOf(request);
    if (order.hasReview) throw invalid("This stay has been reviewed already.");
    readBody(
      request,
      z.object({
        // Guests may stay anonymous.
        guestFirstName: z.string(),
        guestLastName: z.string(),
        guestComment: z.string().optional(),
        recommendationRating: outOfTen,
        checkinRating: outOfFive,
        hotelFacilitiesRating: outOfFive,
        roomCleanlinessRating: outOfFive,
        staffRating: outOfFive,
        valueForMoneyRating: outOfFive,
      }),
    );
    order.hasReview = true;
    return reply.code(201).send({ uuid: order.reviewUuid });
  });

  api.post("/reviews/:uuid/promoter-score", (request, reply) => {
    const order = orderOf(request);
    readBody(request, z.object({ score: outOfTen }));
    const guest = guestOf(order);
    if (guest) guest.hasPromoterScore = true;
    return reply.code(201).send({ uuid: order.reviewUuid });
  });

  // No screen calls it.
  api.patch("/reviews/:uuid", (request) => ({ uuid: orderOf(request).reviewUuid }));
}
