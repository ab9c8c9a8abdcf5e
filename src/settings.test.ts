import { readSettings, settings, type Settings } from "./settings";

/** Those that this machine serves until the build names others. */
const SERVED_HERE = [
  "EXPO_PUBLIC_DISTRIBUTION_API_HOST",
  "EXPO_PUBLIC_SEARCH_API_HOST",
  "EXPO_PUBLIC_WEB_HOST",
  "EXPO_PUBLIC_STATIC_CONTENT_HOST",
  ...["fr", "gb", "it", "es", "us", "de"].map((country) => `EXPO_PUBLIC_TAG_MANAGER_HOSTS.${country}`),
  "EXPO_PUBLIC_HELP_CENTRE_HOST",
  "EXPO_PUBLIC_CUSTOMER_INTERVIEW_ADDRESS",
  "EXPO_PUBLIC_ASSISTANT_PAGE",
  "EXPO_PUBLIC_APP_STORE_ADDRESS",
  "EXPO_PUBLIC_PLAY_STORE_ADDRESS",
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
    SERVED_HERE.filter((n) => n !== "EXPO_PUBLIC_SEARCH_API_HOST"),
  ],
  [
    "pictures forgotten",
    { ...allReal, staticContentHost: settings.staticContentHost },
    ["EXPO_PUBLIC_STATIC_CONTENT_HOST"],
  ],
  ["one address unencrypted", { ...allReal, webHost: "http://real.example" }, ["EXPO_PUBLIC_WEB_HOST"]],
  [
    "a slash and another machine's address",
    { ...settings, webHost: `${real}/`, assistantPage: "http://10.0.0.7/assistant" },
    ["EXPO_PUBLIC_WEB_HOST", "EXPO_PUBLIC_ASSISTANT_PAGE"],
  ],
])("with %s, the variable of what is wrong is named", (_case, values, wrong) => {
  let message = "";
  try {
    readSettings(values);
  } catch (error) {
    message = String(error);
  }
  expect([...message.matchAll(/^ {2}([\w.]+): /gm)].map(([, name]) => name)).toEqual(wrong);
});
