import type { FastifyInstance, FastifyRequest } from "fastify";
import { z } from "zod";

import type { BackendContext } from "../context";
import { readBody } from "../http/body";
import { Refusal } from "../http/refusal";
import type { Account } from "./accounts";
import { customerRecord, dataLayerRecord, signInRecord } from "./customerRecord";
import { readPhoneNumber } from "./phoneNumber";

const email = z.email();
const password = z
  .string()
  .min(8)
  .regex(/[A-Z]/, "needs an upper-case letter")
  .regex(/[a-z]/, "needs a lower-case letter")
  .regex(/\d/, "needs a digit");
const guestSchema = z.object({
  email,
  phoneNumber: z.string(),
  firstName: z.string().min(1),
  lastName: z.string().min(1),
  /** The app sends the device's country here. */
  language: z.string().default("FR"),
});

export function registerAccountRoutes(api: FastifyInstance, context: BackendContext): void {
  const accounts = () => context.state.accounts;
  const counts = (account: Account) => context.state.orders.countsOf(account.accountId, context.now());

  /** The signed-in owner of the path's {id}: nobody reads or changes somebody else's profile. */
  function ownerOf(request: FastifyRequest): Account {
    const account = accounts().authenticate(request.headers.authorization);
    const { id } = request.params as { id: string };
    if (String(account.id) !== id) throw new Refusal(403, { detail: "This is another customer's profile." });
    return account;
  }

  api.post("/login", (request) => {
    const given = readBody(request, z.object({ username: z.string(), password: z.string() }));
    const { account, apiToken } = accounts().signIn(given.username, given.password);
    return {
      apiToken,
      customer: signInRecord(account, counts(account)),
      dataLayer: dataLayerRecord(account, counts(account)),
    };
  });

  api.get("/users/logout", (request, reply) => {
    accounts().signOut(request.headers.authorization);
    return reply.code(204).send();
  });

  api.post("/users", (request, reply) => {
    const given = readBody(
      request,
      guestSchema.extend({
        password,
        confirmPassword: z.string(),
        newsletterSubscription: z.boolean().default(false),
      }),
    );
    if (given.confirmPassword !== given.password) throw new Refusal(400, { detail: "The passwords differ." });
    const account = accounts().register(
      {
        email: given.email,
        password: given.password,
        firstName: given.firstName,
        lastName: given.lastName,
        phone: readPhoneNumber(given.phoneNumber, given.language),
        languageCode: context.requestContext(request).language,
        isSubscribed: given.newsletterSubscription,
      },
      context.now(),
    );
    return reply.code(201).send(customerRecord(account, counts(account)));
  });

  api.post("/users/anonymous", (request, reply) => {
    const given = readBody(request, guestSchema);
    const account = accounts().addGuest({
      email: given.email,
      firstName: given.firstName,
      lastName: given.lastName,
      phone: readPhoneNumber(given.phoneNumber, given.language),
      languageCode: context.requestContext(request).language,
    });
    return reply.code(201).send(customerRecord(account, counts(account)));
  });

  api.get("/users/:id", (request) => {
    const account = ownerOf(request);
    return {
      customer: customerRecord(account, counts(account)),
      dataLayer: dataLayerRecord(account, counts(account)),
    };
  });

  api.put("/users/:id", (request) => {
    const account = ownerOf(request);
    const given = readBody(
      request,
      z.object({
        firstName: z.string().min(1).optional(),
        lastName: z.string().min(1).optional(),
        phoneNumber: z.string().optional(),
        oldPassword: z.string().optional(),
        newPassword: password.optional(),
      }),
    );
    const phone = given.phoneNumber === undefined ? account.phone : readPhoneNumber(given.phoneNumber);
    if (given.newPassword !== undefined)
      accounts().changePassword(account, given.oldPassword ?? "", given.newPassword);
    account.firstName = given.firstName ?? account.firstName;
    account.lastName = given.lastName ?? account.lastName;
    account.phone = phone;
    return customerRecord(account, counts(account));
  });

  api.put("/users/:id/newsletter-preference/update", (request) => {
    const account = ownerOf(request);
    account.isSubscribed = readBody(
      request,
      z.object({ hasSubscribedToNewsletter: z.boolean() }),
    ).hasSubscribedToNewsletter;
    return { hasSubscribedToNewsletter: account.isSubscribed };
  });

  api.patch("/users/:id/anonymized", (request) => {
    const account = ownerOf(request);
    readBody(request, z.object({ toBeAnonymized: z.literal(true) }));
    accounts().anonymise(account);
    return { toBeAnonymized: true };
  });

  api.post("/users/password-reset", (request, reply) => {
    const { emailAddress } = readBody(request, z.object({ emailAddress: email }));
    const key = accounts().requestReset(emailAddress);
    // The answer never tells whether the address has an account.
    if (key) {
      const link = `${context.originOf(request)}/account/password/new?key=${key}`;
      context.state.outbox.send("e-mail", emailAddress, `Choose a new password: ${link}`, context.now());
    }
    return reply.code(204).send();
  });

  api.post("/users/reset-password/:key", (request) => {
    const { key } = request.params as { key: string };
    const given = readBody(request, z.object({ password }));
    return { email: accounts().resetPassword(key, given.password).email };
  });

  api.get("/users/active-orders", (request) => {
    const account = accounts().authenticate(request.headers.authorization);
    return { has_future_bookings: counts(account).ahead > 0 };
  });
}
