/** Names that no hotel bears: a coined word in a form that hotels of the country use. */
import { pick, shuffled } from "../random";
import type { City, District } from "./cities";

// prettier-ignore
const WORDS = [
  "Calisande", "Orvelle", "Merrowby", "Tamrine", "Velmore", "Ostrelle", "Lumbria", "Corvane", "Asterly", "Brindlow",
  "Cendrine", "Dovanne", "Elmarin", "Fauvelle", "Garrivor", "Halvane", "Ivorelle", "Jasmerie", "Kestrin", "Lorimelle",
  "Maravine", "Nerolane", "Ondaval", "Perlimont", "Quillane", "Rosaverne", "Sablonne", "Thessaline", "Ulmaine", "Verdanne",
  "Wrenlow", "Xandrine", "Ysolenne", "Zephirine", "Ambrelune", "Belvoisin", "Clairvoye", "Duskwell", "Emberlow", "Fernisse",
  "Gildmarsh", "Hollivane", "Ingravel", "Junivère", "Kilnmoor", "Larkessa", "Mossavel", "Nettlière", "Oriselle", "Plumetis",
  "Quennevale", "Rivolane", "Solvenne", "Tindravale", "Umbrelle", "Valdorine", "Willamere", "Yarrowen", "Zinnarelle", "Arvenelle",
  "Bastivere", "Corallume", "Dunmarelle", "Eskarine", "Florivane", "Grevillane", "Harrowmint", "Isolvane", "Jorvelle", "Korianne",
  "Lisemont", "Mirandelle", "Novarelle", "Opaline Row", "Pennivale", "Rumorelle", "Silverane", "Tourmarine", "Ventadelle", "Wexmarine",
  "Amaroline", "Borvelane", "Castelune", "Darvelyn", "Evermalle", "Fiorvane", "Galentine", "Hestrelle", "Ilvermont", "Lavandrelle",
  "Montarelle", "Nacreline", "Ormevale", "Palissane", "Roquelune", "Saffrelle", "Tarnavelle", "Virelune", "Winterelle", "Zorianne",
];

/** Small brands with a house in several towns. */
const BUDGET_BRANDS = ["Pomelo Inn", "Dozely", "Kipperlow", "Nuvolino", "Nookery"];

// prettier-ignore
const FORMS: Record<string, string[]> = {
  fr: ["Hôtel {word}", "Maison {word}", "{word} {district}", "Hôtel {word}", "Le Clos {word}", "{word} {city}"],
  en: ["The {word}", "{word} House", "{word} {district}", "Hotel {word}", "{word} Rooms", "{word} {city}"],
  de: ["Hotel {word}", "{word} {district}", "Haus {word}", "{word} {city}", "Hotel {word}"],
  es: ["Hotel {word}", "Casa {word}", "{word} {district}", "Palacete {word}", "{word} {city}"],
  it: ["Hotel {word}", "Albergo {word}", "{word} {district}", "Palazzo {word}", "{word} {city}"],
  nl: ["Hotel {word}", "Huis {word}", "{word} {district}", "{word} {city}"],
  pt: ["Hotel {word}", "Casa {word}", "{word} {district}", "Solar {word}", "{word} {city}"],
  tr: ["{word} Otel", "{word} Konak", "{word} {district}", "{word} {city}"],
};

// prettier-ignore
const FORM_OF_COUNTRY: Record<string, string> = {
  FR: "fr", BE: "fr", DE: "de", AT: "de", CH: "de", ES: "es", IT: "it", NL: "nl", PT: "pt", BR: "pt", TR: "tr",
};

/** Gives each hotel of a city a name of its own. */
export function namesOf(city: City): (district: District, index: number, stars: number) => string {
  const words = shuffled(WORDS, "names", city.key);
  const taken = new Set<string>();
  const town = city.names?.en ?? city.name;
  return (district, index, stars) => {
    const forms = FORMS[FORM_OF_COUNTRY[city.country] ?? "en"]!;
    const isBrand = stars <= 3 && index % 6 === 4;
    const form = isBrand ? "{word} {district}" : pick(forms, "form", city.key, index);
    const word = isBrand ? pick(BUDGET_BRANDS, "brand", city.key, index) : words[index % words.length]!;
    const place = /[a-z]/i.test(district.name) ? district.name : town;
    let name = form.replace("{word}", word).replace("{district}", place).replace("{city}", town);
    if (taken.has(name)) name = `${words[index % words.length]} ${place}`;
    taken.add(name);
    return name;
  };
}

/** "Hôtel Calisande" becomes "hotel-calisande". */
export const slugOf = (text: string): string =>
  text
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replace(/ı/g, "i")
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, "-")
    .replace(/^-|-$/g, "");
