import { parseLanguageTag } from "./languageTag";

test.each([
  ["fr", { languageCode: "fr", regionCode: undefined }],
  ["pt-BR", { languageCode: "pt", regionCode: "BR" }],
  ["zh-Hant-HK", { languageCode: "zh", regionCode: "HK" }],
  ["es-419", { languageCode: "es", regionCode: undefined }],
])("reads %s", (tag, expected) => {
  expect(parseLanguageTag(tag)).toEqual({ ...expected, languageTag: tag });
});
