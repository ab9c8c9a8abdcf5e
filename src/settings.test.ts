import { readSettings, settings, type Settings } from "./settings";

/** Those that this machine serves until the build names others. */
const SERVED_HERE = [
  "distributionApiHost",
  "searchApiHost",
  "webHost",
  "staticContentHost",
  ...["fr", "gb", "it", "es", "us", "de"].map((country) => `tagManagerHosts.${country}`),
  "helpCentreHost",
  "customerInterviewAddress",
  "assistantPage",
  "appStoreAddress",
  "playStoreAddress",
];

const allReal: Settings = JSON.parse(
  JSON.stringify(settings).replaceAll(settings.distributionApiHost, "https://real.example"),
);
const real = "https://other.example";

test.each<[string, Settings, string[]]>([
  ["everything here", settings, []],
  ["a help centre and a map elsewhere", { ...settings, helpCentreHost: real, browserMapStyle: real }, []],
  ["everything elsewhere", allReal, []],
  [
    "one API elsewhere",
    { ...settings, searchApiHost: real },
    SERVED_HERE.filter((n) => n !== "searchApiHost"),
  ],
  [
    "pictures forgotten",
    { ...allReal, staticContentHost: settings.staticContentHost },
    ["staticContentHost"],
  ],
  ["one address unencrypted", { ...allReal, webHost: "http://real.example" }, ["webHost"]],
  [
    "a slash and another machine's address",
    { ...settings, webHost: `${real}/`, assistantPage: "http://10.0.0.7/assistant" },
    ["webHost", "assistantPage"],
  ],
])("with %s, what is wrong is named", (_case, values, wrong) => {
  let message = "";
  try {
    readSettings(values);
  } catch (error) {
    message = String(error);
  }
  expect([...message.matchAll(/^ {2}([\w.]+): /gm)].map(([, name]) => name)).toEqual(wrong);
});
