import { act, renderHook } from "@testing-library/react";
import { AxiosError, type AxiosAdapter } from "axios";

import { initBaseClient } from "@/api/clients";
import { listUserFavorites } from "@/api/users/listUserFavorites";
import { useModalStack } from "@/design-system/modals/modalStack";
import { useAuthStore, type AuthData } from "@/stores/useAuthStore";

import { useSessionExpiry } from "./useSessionExpiry";

jest.mock("@/analytics/experiments/userData");

/** What the server answers next: a status and a body, or nothing at all. */
let answer: { status: number; data?: unknown } | undefined;
const requests: string[] = [];
const adapter: AxiosAdapter = async (config) => {
  requests.push(config.url!);
  const response = answer && { data: undefined, ...answer, statusText: "", headers: {}, config };
  if (response?.status === 200) return response;
  throw new AxiosError("failed", undefined, config, null, response);
};

const request = (apiToken = "token") =>
  listUserFavorites({ apiToken, params: {} }).catch((error: AxiosError) => error.response?.status);
const alerts = () => useModalStack.getState().entries.length;
let now: number;

beforeEach(async () => {
  initBaseClient("http://localhost", { adapter });
  now = 1e12;
  jest.spyOn(Date, "now").mockImplementation(() => now);
  await useAuthStore.whenLoaded;
  useAuthStore.setState({ isLoggedIn: true, data: { tokenBase64: "token", user: { id: 7 } } as AuthData });
  useModalStack.setState({ entries: [] });
  answer = { status: 200 };
  requests.length = 0;
});

test("signs out once, with one alert, when several requests are refused together", async () => {
  renderHook(() => useSessionExpiry(false));
  answer = { status: 401 };
  expect(await Promise.all([request(), request(), request()])).toEqual([401, 401, 401]);
  expect([useAuthStore.getState().data, alerts()]).toEqual([null, 1]);
});

test.each<[string, object, string?]>([
  ["a 401 with a message", { status: 401, data: { message: "Invalid credentials." } }],
  ["a 401 with a detail", { status: 401, data: { detail: "Invalid credentials." } }],
  ["a 401 on an earlier token", { status: 401 }, "earlier"],
  ["another refusal", { status: 403 }],
])("%s signs nobody out", async (...[, refusal, token]) => {
  renderHook(() => useSessionExpiry(false));
  answer = refusal as typeof answer;
  await request(token);
  expect([useAuthStore.getState().isLoggedIn, alerts()]).toEqual([true, 0]);
});

test("reads the guest anew on returning to the app, at most once an hour, and again after a lost connection", async () => {
  renderHook(() => useSessionExpiry(true));
  const comeBack = async (minutes: number) => {
    now += minutes * 60_000;
    await act(async () => document.dispatchEvent(new Event("visibilitychange")));
    return requests.length;
  };
  expect(requests).toEqual(["/users/7"]);
  expect(await comeBack(59)).toBe(1);
  answer = { status: 200, data: { customer: { firstName: "Ada" } } };
  expect(await comeBack(1)).toBe(2);
  expect(useAuthStore.getState().data?.user).toMatchObject({ id: 7, firstName: "Ada" });
  answer = undefined;
  expect(await comeBack(60)).toBe(3);
  answer = { status: 401 };
  expect(await comeBack(0)).toBe(4);
  expect([useAuthStore.getState().data, alerts()]).toEqual([null, 1]);
  expect(await comeBack(60)).toBe(4);
});
