import type { Market } from "../market";

export const it_IT: Market = {
  recordKey: "it",
  language: "it",
  country: "IT",
  record: {
    currency: "EUR",
    timeBeforeTomorrow: "15:00",
    searchPage: "italia/lazio/citta-metropolitana-di-roma/roma",
    location: { coordinates: [41.9028, 12.4964], zoom: 8.5 },
  },
  support: { countryName: "Italia", flag: "it", phone: "international" },
  lastThematic: "family-room",
  popularPlaces: [
    { title: "Milano", slug: "italia/lombardia/citta-metropolitana-di-milano/milano" },
    { title: "Roma", slug: "italia/lazio/citta-metropolitana-di-roma/roma" },
    { title: "Bologna", slug: "italia/emilia-romagna/citta-metropolitana-di-bologna/bologna" },
    { title: "Napoli", slug: "italia/campania/citta-metropolitana-di-napoli/napoli" },
    { title: "Firenze", slug: "italia/toscana/citta-metropolitana-di-firenze/firenze" },
  ],
};
