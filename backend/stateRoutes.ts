import type { FastifyInstance } from "fastify";
import { z } from "zod";

import type { BackendContext } from "./context";
import { readBody } from "./http/body";
import { notFound } from "./http/refusal";
import { OrderDesk } from "./orders/desk";

/** What a developer or a journey needs to see or do behind the guests' backs. */
export function registerStateRoutes(app: FastifyInstance, context: BackendContext): void {
  app.get("/_dev/outbox", () => context.state.outbox.messages);

  app.get("/_dev/charges", () => context.state.charges);

  /** Bookings on request that wait for the hotel's answer. */
  app.get("/_dev/requests", () =>
    context.state.orders.waitingForHotel().map(({ reference, checkinDate, guest }) => {
      return { reference, checkinDate, guest: guest.email };
    }),
  );
  app.post("/_dev/requests/:reference", (request, reply) => {
    const { isAccepted } = readBody(request, z.object({ isAccepted: z.boolean() }));
    const order = context.state.orders.byReference((request.params as { reference: string }).reference);
    if (!order) throw notFound("There is no such booking.");
    new OrderDesk(context).answerForHotel(order, isAccepted, context.now());
    return reply.code(204).send();
  });

  /** Makes the tokens of one account, or of all, worthless, as if they had expired. */
  app.post("/_dev/end-sessions", (request, reply) => {
    const { email } = readBody(request, z.object({ email: z.string().optional() }));
    const { accounts } = context.state;
    const account = email === undefined ? undefined : accounts.registeredByEmail(email);
    if (email !== undefined && !account) throw notFound("There is no such account.");
    accounts.revokeTokens(account);
    return reply.code(204).send();
  });
}
