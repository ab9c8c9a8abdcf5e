import { AxiosError } from "axios";

import { registerUser } from "@/api/users/registerUser";

import { createRegistration } from "./createRegistration";
import { login } from "./login";

jest.mock("@/api/users/registerUser");
jest.mock("./login");

const account = { email: "noor@mail.example", password: "Daytime1" } as Parameters<
  typeof registerUser
>[0]["data"];

const noAnswer = new AxiosError("Network Error");
const refusal = new AxiosError("Refused");
refusal.response = { status: 400 } as never;

/** What each press sends, and whether it succeeds. */
async function press(answers: { register: unknown[]; login: unknown[] }, presses: number) {
  const sent: string[] = [];
  const next = (name: "register" | "login") => async () => {
    sent.push(name);
    const answer = answers[name].shift();
    if (answer) throw answer;
  };
  jest.mocked(registerUser).mockImplementation(next("register") as never);
  jest.mocked(login).mockImplementation(next("login") as never);
  const onCreated = jest.fn();
  const register = createRegistration({ onCreated });
  const outcomes: boolean[] = [];
  for (let index = 0; index < presses; index++) {
    outcomes.push(
      await register(account).then(
        () => true,
        () => false,
      ),
    );
  }
  return { sent, outcomes, tellings: onCreated.mock.calls.length };
}

test.each([
  ["all goes well", { register: [], login: [] }, ["register", "login"], [true]],
  [
    "a login that fails after the registration is all that the next press repeats",
    { register: [], login: [noAnswer] },
    ["register", "login", "login"],
    [false, true],
  ],
  [
    "an answer that was lost: the account exists",
    { register: [noAnswer], login: [] },
    ["register", "login"],
    [false, true],
  ],
  [
    "a registration that never arrived",
    { register: [noAnswer], login: [refusal] },
    ["register", "login", "register", "login"],
    [false, true],
  ],
  [
    "a refused registration",
    { register: [refusal], login: [] },
    ["register", "register", "login"],
    [false, true],
  ],
])("%s", async (_, answers, sent, outcomes) => {
  expect(await press(answers, outcomes.length)).toEqual({ sent, outcomes, tellings: 1 });
});
