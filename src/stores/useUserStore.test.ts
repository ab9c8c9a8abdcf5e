import { asyncStore } from "@/platform/async-store";

beforeEach(() => jest.resetModules());

test.each([
  [{ forcedLanguage: "ko-kr", deviceLanguage: "en" }, "ko-KR"],
  [{ deviceLanguage: "zh" }, "zh-SG"],
  [{ forcedLanguage: "tr", deviceLanguage: "fr" }, "tr"],
  [{ forcedLanguage: "toString", deviceLanguage: "fr" }, "fr"],
  [{ forcedLanguage: { code: "fr" }, deviceLanguage: "ja" }, "en"],
])("after %j was stored, the app speaks %s", async (state, expected) => {
  await asyncStore.setItem("persist:user", JSON.stringify({ state, version: 1 }));
  const { languageOf, useUserStore } = require("./useUserStore") as typeof import("./useUserStore");
  await useUserStore.whenLoaded;
  expect(languageOf(useUserStore.getState())).toBe(expected);
});

test("a stored currency that is none makes room for the market's", async () => {
  const state = { currency: "EURO", hasInitializeCurrency: true };
  await asyncStore.setItem("persist:user", JSON.stringify({ state, version: 1 }));
  const { useUserStore } = require("./useUserStore") as typeof import("./useUserStore");
  await useUserStore.whenLoaded;
  expect(useUserStore.getState()).toMatchObject({ currency: "EUR", hasInitializeCurrency: false });
});
