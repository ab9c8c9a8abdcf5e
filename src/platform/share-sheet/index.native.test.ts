import { Platform, Share } from "react-native";

import { shareSheet } from "./index.native";

test.each([
  ["ios", Share.sharedAction, "shared"],
  ["ios", Share.dismissedAction, "dismissed"],
  ["android", Share.sharedAction, "unknown"],
] as const)("on %s, %s means %s", async (system, action, outcome) => {
  jest.replaceProperty(Platform, "OS", system);
  jest.spyOn(Share, "share").mockResolvedValueOnce({ action });
  await expect(shareSheet.share({ url: "https://zelmor.example" })).resolves.toBe(outcome);
});
