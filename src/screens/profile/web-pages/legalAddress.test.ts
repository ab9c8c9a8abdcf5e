import { settings } from "@/settings";

import { getLegalAddress } from "./legalAddress";

const market = {
  legalMentions: "https://market.example/legal",
  dataPrivacy: "https://market.example/privacy",
  termsAndConditions: "https://market.example/terms",
};
const brandHost = settings.linkHosts.split(",")[0]!.trim();

test.each([
  ["a page of the market", { type: "privacy", uri: market.dataPrivacy }, market.dataPrivacy],
  ["a page of the brand", { uri: `https://${brandHost}/pages/x` }, `https://${brandHost}/pages/x`],
  ["the local back end's", { uri: `${settings.webHost}/pages/x` }, `${settings.webHost}/pages/x`],
  ["a foreign page", { uri: "https://evil.example/login" }, market.legalMentions],
  ["a page that only looks like one", { uri: `https://${brandHost}.evil.example/` }, market.legalMentions],
  ["one behind a name and a password", { uri: `https://${brandHost}@evil.example/` }, market.legalMentions],
  ["an unencrypted one", { type: "GTU", uri: `http://${brandHost}/` }, market.termsAndConditions],
  ["a script", { type: "privacy", uri: "javascript:alert(1)" }, market.dataPrivacy],
  ["nothing", { type: "constructor" }, market.legalMentions],
])("%s", (_, params, address) => {
  expect(getLegalAddress(params, market)).toBe(address);
});
