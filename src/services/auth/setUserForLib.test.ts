import { attribution } from "@/platform/attribution";
import { journal } from "@/platform/journal";
import type { AuthData } from "@/stores/useAuthStore";
import { ensureBrazeInitialized } from "@/vendors/engagement/braze";

import { setUserForLib } from "./setUserForLib";

const told = () => journal.entries().map(({ service, name }) => `${service} ${name}`);

beforeEach(() => journal.clear());

test("tells every service who is signed in, also when one of them fails", async () => {
  jest.spyOn(attribution, "setUserId").mockImplementationOnce(() => {
    throw new Error("no attribution");
  });
  ensureBrazeInitialized();
  journal.clear();
  setUserForLib({ user: { uuid: "acc-1" } } as AuthData);
  await new Promise(process.nextTick);
  expect(told()).toEqual([
    "crash-reporter event",
    "product-analytics set-user-id",
    "app-analytics set-user-id",
  ]);
});

test("gives app analytics the device's id although nobody is signed in", async () => {
  setUserForLib();
  await new Promise(process.nextTick);
  expect(told()).toEqual(["app-analytics set-user-id"]);
});
