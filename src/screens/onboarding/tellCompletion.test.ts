import { asyncStore } from "@/platform/async-store";
import { journal } from "@/platform/journal";
import { position } from "@/platform/position";

import { tellCompletion } from "./tellCompletion";

const told = () => journal.entries().map(({ name, payload }) => [name, payload]);

beforeEach(() => {
  localStorage.clear();
  journal.clear();
  jest.spyOn(Date, "now").mockReturnValue(1_000_000);
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ["shared", async () => true, "enabled"],
  ["kept", async () => false, "disabled"],
  ["unknown, since the device fails to say", () => Promise.reject(new Error("no service")), "disabled"],
])(
  "remembers the first launch and tells how long it took, with the place %s",
  async (_case, isPrecise, gps) => {
    jest.spyOn(position, "isPrecise").mockImplementation(isPrecise);
    await tellCompletion(1_000_000 - 95_900);
    expect(localStorage.getItem("hasDoneOnboarding")).toBe("true");
    expect(told()).toEqual([["af_tutorial_completion", { gps_status: gps, time_spent: 95 }]]);
  },
);

test("counts nobody whose device forgets: they will see it all again", async () => {
  jest.spyOn(asyncStore, "setItem").mockRejectedValue(new Error("The disk is full"));
  await tellCompletion(0);
  expect(told().filter(([name]) => name === "af_tutorial_completion")).toEqual([]);
});
