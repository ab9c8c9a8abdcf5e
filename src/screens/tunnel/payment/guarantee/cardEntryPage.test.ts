import { settings } from "@/settings";

import { getCardEntrySites, readCardEntry } from "./cardEntryPage";

const STORED = { kind: "stored", pciToken: "tok", cardType: null };

test.each([
  [{ error: "false", pciToken: "tok" }, STORED],
  [
    { error: "false", pciToken: "tok", cardType: "VISA" },
    { ...STORED, cardType: "VISA" },
  ],
  [{ error: "false" }, undefined],
  [{ error: "false", pciToken: { a: 1 } }, undefined],
  [
    { error: "true", reason: "Expired" },
    { kind: "refused", reason: "Expired" },
  ],
  [{ error: "true" }, { kind: "refused", reason: "" }],
  [{ error: "true", reason: null }, undefined],
  [{ error: true, pciToken: "tok" }, undefined],
  [null, undefined],
  ["paid", undefined],
])("%j", (message, expected) => {
  expect(readCardEntry(JSON.stringify(message))).toEqual(expected);
});

test("rubbish is no outcome", () => expect(readCardEntry("{paid")).toBeUndefined());

describe("whose messages count", () => {
  const { webHost } = settings;
  afterEach(() => void (settings.webHost = webHost));

  test.each([
    [
      "https://www.zelmor.example",
      "https://cards.example/x",
      ["https://cards.example/x", "https://www.zelmor.example"],
    ],
    ["https://www.zelmor.example", "http://cards.example/x", ["https://www.zelmor.example"]],
    [
      "http://localhost:4810/web",
      "http://localhost:4810/web/card-entry/1",
      ["http://localhost:4810/web/card-entry/1", "http://localhost:4810/web"],
    ],
    ["http://localhost:4810/web", "http://cards.example/x", ["http://localhost:4810/web"]],
  ])("with %s, of %s", (host, address, expected) => {
    settings.webHost = host;
    expect(getCardEntrySites(address)).toEqual(expected);
  });
});
