import { languageOfDevice } from "./languages";

test.each([
  ["zh-Hant-TW", "zh", "TW", "zh-HK"],
  ["zh-Hans-CN", "zh", "CN", "zh-SG"],
  ["zh-Hant-SG", "zh", "SG", "zh-SG"],
  ["zh-Hans-HK", "zh", "HK", "zh-SG"],
  ["zh-CN", "zh", "CN", undefined],
  ["pt-PT", "pt", "PT", "pt-BR"],
  ["ko-KR", "ko", "KR", "en"],
  ["fr-CA", "fr", "CA", "fr"],
])("%s", (languageTag, languageCode, regionCode, expected) => {
  expect(languageOfDevice({ languageTag, languageCode, regionCode })).toBe(expected);
});
