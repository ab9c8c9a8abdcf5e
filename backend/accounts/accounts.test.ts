/** @jest-environment node */
import type { FastifyInstance } from "fastify";

import type { ListUserFavoritesOutput, MeOutput } from "@/api/schemas/users";
import { RegisterUserOutputSchema, UpdateUserOutputSchema } from "@/api/schemas/users";
import { addUserFavoriteRequest } from "@/api/users/addUserFavorite";
import { anonymizeUserRequest } from "@/api/users/anonymizeUser";
import { askResetUserPasswordRequest } from "@/api/users/askResetUserPassword";
import { listUserFavoritesRequest } from "@/api/users/listUserFavorites";
import { loginUserRequest } from "@/api/users/loginUser";
import { logoutUserRequest } from "@/api/users/logoutUser";
import { meRequest } from "@/api/users/me";
import { registerUserRequest } from "@/api/users/registerUser";
import { removeUserFavoriteRequest } from "@/api/users/removeUserFavorite";
import { resetUserPasswordRequest } from "@/api/users/resetUserPassword";
import { updateUserRequest } from "@/api/users/updateUser";
import { updateUserNewsletterOptinRequest } from "@/api/users/updateUserNewsletterOptin";

import { HOTELS } from "../hotels/seed/hotels";
import { SEED_PASSWORD } from "../seed";
import { createBackend } from "../server";
import { Caller } from "../testing/caller";

let app: FastifyInstance;
let caller: Caller;
beforeAll(async () => {
  app = await createBackend();
  caller = new Caller(app);
});
beforeEach(() => app.inject({ method: "POST", url: "/_dev/reset" }));
afterAll(() => app.close());

const newcomer = {
  email: "Ines@Mail.example",
  password: "Sunny2026",
  phoneNumber: "+33 6 12-34-56-70",
  firstName: "Ines",
  lastName: "Roy",
  language: "FR",
  newsletterSubscription: true,
};
const login = (username: string, password: string) =>
  caller.call(loginUserRequest({ data: { username, password } }));

test("registers an address once, in any spelling, with a real phone number", async () => {
  RegisterUserOutputSchema.parse(await caller.get(registerUserRequest({ data: newcomer })));
  expect((await login("ines@mail.example", newcomer.password)).status).toBe(200);
  expect(
    await caller.call(registerUserRequest({ data: { ...newcomer, email: "INES@mail.example" } })),
  ).toEqual({
    status: 400,
    body: { detail: "api.user_account.email_address.already_exists" },
  });
  const badNumber = await caller.call(
    registerUserRequest({ data: { ...newcomer, email: "b@mail.example", phoneNumber: "123" } }),
  );
  expect(badNumber).toMatchObject({ status: 400, body: { detail: expect.stringContaining("phoneNumber") } });
});

test("a wrong password is told, a worthless token ends the session without a word", async () => {
  expect(await login("camille@zelmor.example", "Wrong2026")).toEqual({
    status: 401,
    body: { detail: expect.any(String) },
  });

  const { id, apiToken } = await caller.signIn("camille@zelmor.example");
  const other = await caller.signIn("noor@zelmor.example");
  expect((await caller.call(meRequest({ id: other.id, apiToken }))).status).toBe(403);
  await app.inject({
    method: "POST",
    url: "/_dev/end-sessions",
    payload: { email: "camille@zelmor.example" },
  });
  expect(await caller.call(meRequest({ id, apiToken }))).toEqual({ status: 401, body: "" });
  expect((await caller.call(meRequest(other))).status).toBe(200);
  await caller.get(logoutUserRequest(other));
  expect((await caller.call(meRequest(other))).status).toBe(401);
});

test("profile, password and newsletter change", async () => {
  const { id, apiToken } = await caller.signIn("noor@zelmor.example");
  const update = (data: object) => caller.call(updateUserRequest({ id, apiToken, data }));
  const names = { firstName: "Noor", lastName: "Al-Haddad", phoneNumber: "+33612345670" };
  UpdateUserOutputSchema.parse((await update(names)).body);
  expect(await update({ oldPassword: "Wrong2026", newPassword: "Other2026" })).toMatchObject({
    status: 400,
    body: { message: expect.any(String) },
  });
  expect((await update({ oldPassword: SEED_PASSWORD, newPassword: "Other2026" })).status).toBe(200);
  await caller.get(
    updateUserNewsletterOptinRequest({ id, apiToken, data: { hasSubscribedToNewsletter: true } }),
  );
  expect((await caller.get<MeOutput>(meRequest({ id, apiToken }))).customer).toMatchObject({
    ...names,
    phoneNumber: "06 12 34 56 70",
    internationalPhoneNumberE164Format: names.phoneNumber,
    newsletterSubscription: { subscribedToNewsletter: true },
  });
  expect((await login("noor@zelmor.example", "Other2026")).status).toBe(200);
});

test("a forgotten password is replaced once through the link of the e-mail", async () => {
  const ask = (emailAddress: string) => caller.call(askResetUserPasswordRequest({ data: { emailAddress } }));
  expect(await ask("nobody@mail.example")).toEqual(await ask("noor@zelmor.example"));
  const [message] = (await app.inject("/_dev/outbox")).json();
  const key = /key=(\w+)/.exec(message.text)![1]!;
  const reset = () => caller.call(resetUserPasswordRequest({ key, data: { password: "Fresh2026" } }));
  expect(await reset()).toEqual({ status: 200, body: { email: "noor@zelmor.example" } });
  expect((await reset()).status).toBe(400);
  expect((await login("noor@zelmor.example", "Fresh2026")).status).toBe(200);
});

test("deletion is taken down once, and refused to a restricted profile", async () => {
  const remove = async (email: string) => caller.call(anonymizeUserRequest(await caller.signIn(email)));
  expect(await remove("noor@zelmor.example")).toEqual({ status: 200, body: { toBeAnonymized: true } });
  expect((await remove("noor@zelmor.example")).body).toMatchObject({
    detail: expect.stringContaining("already anonymized"),
  });
  expect((await remove("rita.restricted@zelmor.example")).status).toBe(403);
});

test("favourites are kept without doubles, page by page", async () => {
  const { id, apiToken } = await caller.signIn("noor@zelmor.example");
  const hotelIds = HOTELS.slice(0, 12).map((hotel) => hotel.id);
  await caller.get(addUserFavoriteRequest({ id, apiToken, data: { hotelIds } }));
  await caller.get(addUserFavoriteRequest({ id, apiToken, data: { hotelIds: hotelIds.slice(3, 5) } }));
  const remaining = await caller.get(removeUserFavoriteRequest({ hotelId: hotelIds[0]!, apiToken }));
  expect(remaining).toEqual(hotelIds.slice(1));
  const page = (number: number) =>
    caller.get<ListUserFavoritesOutput>(
      listUserFavoritesRequest({ apiToken, params: { page: number, limit: 10 } }),
    );
  expect((await page(1)).hotels).toHaveLength(10);
  expect(await page(2)).toMatchObject({
    hotels: [{ id: hotelIds[11] }],
    pagination: { page: 2, lastPage: 2, total: 11 },
  });
});
