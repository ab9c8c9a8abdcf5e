import { Platform } from "react-native";

import { journal } from "@/platform/journal";
import { linking } from "@/platform/linking";
import { shareSheet } from "@/platform/share-sheet";
import { settings } from "@/settings";

import { rateApp, shareApp } from "./storeActions";

const events = () =>
  journal
    .entries()
    .filter(({ service }) => service === "app-analytics")
    .map(({ name }) => name);

beforeEach(() => journal.clear());

test.each([
  ["shared", () => Promise.resolve("shared" as const), ["profile_share"]],
  ["dismissed", () => Promise.resolve("dismissed" as const), []],
  ["failed", () => Promise.reject(new Error("no sheet")), []],
])("a sheet that was %s counts as shared only if it was", async (_outcome, share, expected) => {
  jest.spyOn(shareSheet, "share").mockImplementationOnce(share);
  await shareApp();
  expect(events()).toEqual(expected);
});

test.each([
  ["ios", settings.appStoreAddress],
  ["android", settings.playStoreAddress],
] as const)("on %s the app is shared by its page in that phone's store", async (system, url) => {
  const replaced = jest.replaceProperty(Platform, "OS", system as typeof Platform.OS);
  const share = jest.spyOn(shareSheet, "share").mockResolvedValueOnce("dismissed");
  await shareApp();
  replaced.restore();
  expect(share).toHaveBeenLastCalledWith({ title: "Zelmor", url });
});

test("rating leads to the app's page in the store, and a phone without a store stays quiet", async () => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  const open = jest.spyOn(linking, "open").mockRejectedValueOnce(new Error("no store"));
  await rateApp();
  expect(open).toHaveBeenCalledWith("market://details?id=example.zelmor.app");
  expect(warn).toHaveBeenCalledTimes(1);
  expect(events()).toEqual(["profile_rateApp"]);
});
