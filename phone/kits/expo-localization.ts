export const getLocales = () => [
  { languageCode: "fr", languageRegionCode: "FR", regionCode: "FR", languageTag: "fr-FR" },
];

export const getCalendars = () => [{ timeZone: "Europe/Paris" }];
