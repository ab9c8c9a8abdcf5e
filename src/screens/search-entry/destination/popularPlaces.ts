/** What guests of each market search most, by language and country. Titles are in that language. */
export interface PopularPlace {
  readonly title: string;
  /** Of the place's own search page. */
  readonly slug: string;
}

// prettier-ignore
const POPULAR_PLACES_BY_LOCALE: Readonly<Partial<Record<string, readonly PopularPlace[]>>> = {
  fr_FR: [
    { title: "Paris", slug: "france/ile-de-france/paris" },
    { title: "Lyon", slug: "france/auvergne-rhone-alpes/rhone/lyon" },
    { title: "Marseille", slug: "france/provence-alpes-cote-d-azur/bouches-du-rhone/marseille" },
    { title: "Bordeaux", slug: "france/nouvelle-aquitaine/gironde/bordeaux" },
    { title: "Toulouse", slug: "france/occitanie/haute-garonne/toulouse" },
  ],
  nl_NL: [
    { title: "Amsterdam", slug: "nederland/noord-holland/amsterdam" },
    { title: "Rotterdam", slug: "nederland/zuid-holland/rotterdam" },
    { title: "Den Haag", slug: "nederland/zuid-holland/den-haag" },
    { title: "Utrecht", slug: "nederland/utrecht/utrecht" },
    { title: "Breda", slug: "nederland/noord-brabant/breda" },
  ],
  de_CH: [
    { title: "Zürich", slug: "suisse/canton-de-zurich/zurich" },
    { title: "Genf", slug: "suisse/canton-de-geneve/geneve" },
    { title: "Lausanne", slug: "suisse/vaud/lausanne" },
    { title: "Basel", slug: "suisse/basel-stadt/basel" },
    { title: "Bern", slug: "suisse/bern" },
  ],
  fr_CH: [
    { title: "Zürich", slug: "suisse/canton-de-zurich/zurich" },
    { title: "Genève", slug: "suisse/canton-de-geneve/geneve" },
    { title: "Lausanne", slug: "suisse/vaud/lausanne" },
    { title: "Basel", slug: "suisse/basel-stadt/basel" },
    { title: "Bern", slug: "suisse/bern" },
  ],
  fr_BE: [
    { title: "Bruxelles", slug: "belgique/region-de-bruxelles-capitale/bruxelles" },
    { title: "Liège", slug: "belgique/wallonie/liege" },
    { title: "Antwerpen", slug: "belgique/vlaams-gewest/antwerpen" },
    { title: "Namur", slug: "belgique/wallonie/namur" },
    { title: "Mons", slug: "belgique/region-wallonne/hainaut/mons" },
  ],
  ar_AE: [
    { title: "Dubai", slug: "united-arab-emirates/dubai" },
    { title: "Abu Dhabi", slug: "united-arab-emirates/abu-dhabi" },
    { title: "Al Barsha 1", slug: "united-arab-emirates/dubai/dubai/al-barsha/al-barsha-1" },
    { title: "Sharjah", slug: "united-arab-emirates/sharjah/sharjah" },
    { title: "Deira", slug: "united-arab-emirates/dubai/dubai/deira" },
  ],
  en_AE: [
    { title: "Dubai", slug: "united-arab-emirates/dubai" },
    { title: "Abu Dhabi", slug: "united-arab-emirates/abu-dhabi" },
    { title: "Al Barsha 1", slug: "united-arab-emirates/dubai/dubai/al-barsha/al-barsha-1" },
    { title: "Sharjah", slug: "united-arab-emirates/sharjah/sharjah" },
    { title: "Deira", slug: "united-arab-emirates/dubai/dubai/deira" },
  ],
  fr_CA: [
    { title: "Toronto", slug: "canada/ontario/toronto-division/toronto" },
    { title: "Montréal", slug: "canada/quebec/montreal" },
    { title: "Vancouver", slug: "canada/british-columbia/metro-vancouver/vancouver" },
    { title: "Mississauga", slug: "canada/ontario/regional-municipality-of-peel/mississauga" },
    { title: "Calgary", slug: "canada/alberta/division-no-6/calgary" },
  ],
  en_CA: [
    { title: "Toronto", slug: "canada/ontario/toronto-division/toronto" },
    { title: "Montreal", slug: "canada/quebec/montreal" },
    { title: "Vancouver", slug: "canada/british-columbia/metro-vancouver/vancouver" },
    { title: "Mississauga", slug: "canada/ontario/regional-municipality-of-peel/mississauga" },
    { title: "Calgary", slug: "canada/alberta/division-no-6/calgary" },
  ],
  zh_SG: [
    { title: "新加坡", slug: "singapore/singapore" },
    { title: "欧南", slug: "singapore/singapore/outram" },
    { title: "梧槽", slug: "singapore/singapore/rochor" },
    { title: "樟宜", slug: "singapore/singapore/changi" },
    { title: "小印度", slug: "singapore/singapore/little-india" },
  ],
  en_SG: [
    { title: "Singapore", slug: "singapore/singapore" },
    { title: "Outram", slug: "singapore/singapore/outram" },
    { title: "Rochor", slug: "singapore/singapore/rochor" },
    { title: "Changi", slug: "singapore/singapore/changi" },
    { title: "Little India", slug: "singapore/singapore/little-india" },
  ],
  en_AU: [
    { title: "Sydney", slug: "australia/new-south-wales/council-of-the-city-of-sydney/sydney" },
    { title: "Melbourne", slug: "australia/victoria/melbourne-city/melbourne" },
    { title: "Perth", slug: "australia/western-australia/city-of-perth/perth" },
    { title: "Adelaide", slug: "australia/south-australia/adelaide-city-council/adelaide" },
    { title: "Canberra", slug: "australia/australian-capital-territory/canberra" },
  ],
  es_ES: [
    { title: "Madrid", slug: "espana/comunidad-de-madrid/madrid" },
    { title: "Barcelona", slug: "espana/catalunya/barcelona" },
    { title: "Sevilla", slug: "espana/andalucia/sevilla" },
    { title: "Málaga", slug: "espana/andalucia/malaga" },
    { title: "Valencia", slug: "espana/comunidad-valenciana/valencia" },
  ],
  it_IT: [
    { title: "Milano", slug: "italia/lombardia/citta-metropolitana-di-milano/milano" },
    { title: "Roma", slug: "italia/lazio/citta-metropolitana-di-roma/roma" },
    { title: "Bologna", slug: "italia/emilia-romagna/citta-metropolitana-di-bologna/bologna" },
    { title: "Napoli", slug: "italia/campania/citta-metropolitana-di-napoli/napoli" },
    { title: "Firenze", slug: "italia/toscana/citta-metropolitana-di-firenze/firenze" },
  ],
  de_DE: [
    { title: "Berlin", slug: "deutschland/berlin" },
    { title: "Frankfurt am Main", slug: "deutschland/hessen/darmstadt/frankfurt-am-main" },
    { title: "München", slug: "deutschland/bayern/oberbayern/munchen" },
    { title: "Köln", slug: "deutschland/nordrhein-westfalen/koeln" },
    { title: "Hamburg", slug: "deutschland/hamburg/hamburg" },
  ],
  en_US: [
    { title: "New York", slug: "united-states/new-york" },
    { title: "Los Angeles", slug: "united-states/california/los-angeles-county/los-angeles" },
    { title: "Miami", slug: "united-states/florida/miami-dade-county/miami" },
    { title: "Chicago", slug: "united-states/illinois/cook-county/chicago" },
    { title: "Fort Lauderdale", slug: "united-states/florida/broward-county/fort-lauderdale" },
  ],
  en_GB: [
    { title: "London", slug: "united-kingdom/england/greater-london/london" },
    { title: "Manchester", slug: "united-kingdom/england/greater-manchester/manchester" },
    { title: "Birmingham", slug: "united-kingdom/england/west-midlands/birmingham" },
    { title: "Leeds", slug: "united-kingdom/leeds" },
    { title: "Edinburgh", slug: "united-kingdom/scotland/edinburgh" },
  ],
  zh_HK: [
    { title: "香港島", slug: "hong-kong/hong-kong-island" },
    { title: "九龍", slug: "hong-kong/kowloon" },
    { title: "尖沙咀", slug: "hong-kong/kowloon/tsim-sha-tsui" },
    { title: "旺角", slug: "hong-kong/kowloon/mong-kok" },
    { title: "荃灣", slug: "hong-kong/new-territories/tsuen-wan" },
  ],
  en_HK: [
    { title: "Hong Kong Island", slug: "hong-kong/hong-kong-island" },
    { title: "Kowloon", slug: "hong-kong/kowloon" },
    { title: "Tsim Sha Tsui", slug: "hong-kong/kowloon/tsim-sha-tsui" },
    { title: "Mong Kok", slug: "hong-kong/kowloon/mong-kok" },
    { title: "Tsuen Wan", slug: "hong-kong/new-territories/tsuen-wan" },
  ],
};

/** In the guest's own language where the market's country has such a list, else in the market's. */
export function getPopularPlaces(language: string, marketLocale: string): readonly PopularPlace[] {
  const [country] = marketLocale.split("_").slice(1);
  const [spoken] = language.split("-");
  return POPULAR_PLACES_BY_LOCALE[`${spoken}_${country}`] ?? POPULAR_PLACES_BY_LOCALE[marketLocale] ?? [];
}
