import type { Market } from "../market";

export const pt_BR: Market = {
  language: "pt-BR",
  country: "BR",
  record: {
    currency: "BRL",
    timeBeforeTomorrow: "15:00",
    searchPage: "brasil/distrito-federal/brasilia",
    location: { coordinates: [-15.7939, -47.8828], zoom: 8.5 },
  },
};
