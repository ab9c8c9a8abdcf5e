import { AxiosError } from "axios";

import { loginUser } from "@/api/users/loginUser";
import { registerUser } from "@/api/users/registerUser";
import { updateUser } from "@/api/users/updateUser";
import { updateUserNewsletterOptin } from "@/api/users/updateUserNewsletterOptin";

import { createRegistration } from "./createRegistration";
import { login } from "./login";

jest.mock("@/api/users/loginUser");
jest.mock("@/api/users/registerUser");
jest.mock("@/api/users/updateUser");
jest.mock("@/api/users/updateUserNewsletterOptin");
jest.mock("./login", () => ({ ...jest.requireActual<object>("./login"), login: jest.fn() }));

type Account = Parameters<typeof registerUser>[0]["data"];
type Request = "register" | "login" | "update" | "newsletter";
/** Nothing arrives, or the answer is lost, or the server says no. */
type Fault = "unsent" | "lost" | "refused" | undefined;

const noor = {
  email: "noor@mail.example",
  password: "Daytime1",
  firstName: "Noor",
  newsletterSubscription: false,
} as Account;
const corrected = { ...noor, password: "Daytime2", firstName: "Noora", newsletterSubscription: true };

const noAnswer = new AxiosError("Network Error");
const refusal = new AxiosError("Refused");
refusal.response = { status: 400 } as never;

/** Fills in the form and presses, once for each entry, at a server with these faults. */
async function press(faults: Partial<Record<Request, Fault[]>>, forms: Account[]) {
  const sent: Request[] = [];
  let held: Account | undefined;
  const request = (name: Request, work: () => void) => {
    sent.push(name);
    const fault = faults[name]?.shift();
    if (fault === "refused") throw refusal;
    if (fault !== "unsent") work();
    if (fault) throw noAnswer;
  };
  const check = (password: string | undefined) => {
    if (held?.password !== password) throw refusal;
  };
  const logIn = async ({ data }: Parameters<typeof loginUser>[0]) => {
    request("login", () => check(data.password));
    return { apiToken: "t", customer: { id: 7, accountId: "a" } } as never;
  };
  jest.mocked(loginUser).mockImplementation(logIn);
  jest.mocked(login).mockImplementation(logIn);
  jest.mocked(registerUser).mockImplementation(async ({ data }) => {
    request("register", () => {
      if (held) throw refusal;
      held = data;
    });
    return {} as never;
  });
  jest.mocked(updateUser).mockImplementation(async ({ data: { oldPassword, newPassword, ...names } }) => {
    request("update", () => {
      if (newPassword) check(oldPassword);
      held = { ...held!, ...names, password: newPassword ?? held!.password };
    });
    return {} as never;
  });
  jest.mocked(updateUserNewsletterOptin).mockImplementation(async ({ data }) => {
    request("newsletter", () => {
      held = { ...held!, newsletterSubscription: data.hasSubscribedToNewsletter };
    });
  });

  const onCreated = jest.fn();
  const register = createRegistration({ onCreated });
  const outcomes: boolean[] = [];
  for (const form of forms) {
    outcomes.push(
      await register(form).then(
        () => true,
        () => false,
      ),
    );
  }
  expect(onCreated).toHaveBeenCalledTimes(1);
  return { sent: sent.join(" "), outcomes, held };
}

test.each<[string, Parameters<typeof press>[0], Account[], string]>([
  ["all goes well", {}, [noor], "register login"],
  [
    "a login that fails is made up for, and no account created again",
    { login: ["unsent"] },
    [noor, noor],
    "register login login login",
  ],
  [
    "an answer that was lost: the account exists",
    { register: ["lost"] },
    [noor, noor],
    "register login login",
  ],
  [
    "a registration that never arrived",
    { register: ["unsent"] },
    [noor, noor],
    "register login register login",
  ],
  ["a refused registration", { register: ["refused"] }, [noor, noor], "register register login"],
  [
    "a form that was corrected after the account was made",
    { login: ["unsent"] },
    [noor, corrected],
    "register login login login newsletter update login",
  ],
  [
    "a correction whose answer was lost",
    { login: ["unsent"], update: ["lost"] },
    [noor, corrected, corrected],
    "register login login login newsletter update login newsletter update login",
  ],
])("%s", async (_, faults, forms, sent) => {
  const outcomes = forms.map((_form, index) => index === forms.length - 1);
  expect(await press(faults, forms)).toEqual({ sent, outcomes, held: forms.at(-1) });
});
