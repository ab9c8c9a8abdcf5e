import type { FastifyInstance, FastifyRequest } from "fastify";
import { z } from "zod";

import type { BackendContext } from "../context";
import { favouriteCard, hotelById } from "../hotels";
import { readBody } from "../http/body";
import { pageOf } from "../http/pages";
import { queryNumbers } from "../http/query";
import { Refusal } from "../http/refusal";

const PER_PAGE = 10;

export function registerFavouriteRoutes(api: FastifyInstance, context: BackendContext): void {
  const signedIn = (request: FastifyRequest) =>
    context.state.accounts.authenticate(request.headers.authorization);

  function cards(request: FastifyRequest, hotelIds: number[]) {
    const hotels = [...new Set(hotelIds)].flatMap((id) => hotelById(id) ?? []);
    const { items, pagination } = pageOf(hotels, request.query, PER_PAGE);
    return {
      hotels: items.map((hotel) => favouriteCard(hotel, context.requestContext(request))),
      pagination,
    };
  }

  api.get("/users/favorites/hotels", (request) => cards(request, signedIn(request).favouriteHotelIds));

  api.get("/favorites/hotels", (request) => cards(request, queryNumbers(request.query, "hotelIds")));

  api.post("/users/:id/favorites/hotels", (request, reply) => {
    const account = signedIn(request);
    if (String(account.id) !== (request.params as { id: string }).id) {
      throw new Refusal(403, { detail: "These are another customer's favourites." });
    }
    const { hotelIds } = readBody(request, z.object({ hotelIds: z.array(z.number()) }));
    const known = hotelIds.filter((id) => hotelById(id));
    account.favouriteHotelIds = [...new Set([...account.favouriteHotelIds, ...known])];
    return reply.code(201).send(account.favouriteHotelIds);
  });

  api.delete("/users/favorites/hotels/:hotelId", (request) => {
    const account = signedIn(request);
    const removed = Number((request.params as { hotelId: string }).hotelId);
    account.favouriteHotelIds = account.favouriteHotelIds.filter((id) => id !== removed);
    return account.favouriteHotelIds;
  });
}
