/** What a hotel takes from its country. */
export interface TaxRow {
  /** Message id. */
  name: string;
  /** A share of the price in percent, or a fixed amount in euro cents. */
  percentage?: number;
  euroCents?: number;
  perPerson?: boolean;
  byHotel?: boolean;
}

interface Country {
  name: string;
  slug: string;
  timezone: string;
  streets: string[];
  /** "12 Rue Haute" or "Hauptstraße 12". */
  numberLast?: boolean;
  /** Digits (9) and letters (A) of a postal code. */
  postalCode: string;
  included: TaxRow[];
  /** Added to the shown prices. */
  extra: TaxRow[];
  /** Which languages its guests write their reviews in, the most frequent first. */
  guests: string[];
}

const vat = (percentage: number): TaxRow => ({ name: "hotel.taxesAndFees.vat", percentage });
const cityTax = (euroCents: number): TaxRow => ({
  name: "hotel.taxesAndFees.city_tax",
  euroCents,
  perPerson: true,
  byHotel: true,
});
const sales = (percentage: number): TaxRow => ({ name: "hotel.taxesAndFees.sales_tax", percentage });
const service = (percentage: number): TaxRow => ({ name: "hotel.taxesAndFees.service_charge", percentage });
const gst = (percentage: number): TaxRow => ({
  name: "hotel.taxesAndFees.goods_and_services_tax",
  percentage,
});

// prettier-ignore
export const COUNTRIES: Record<string, Country> = {
  FR: { name: "France", slug: "france", timezone: "Europe/Paris", postalCode: "75999", streets: ["Rue des Glycines", "Rue du Cadran", "Avenue des Platanes", "Boulevard du Levant", "Rue de la Verrière", "Passage des Tanneurs", "Rue Saint-Aubin", "Place du Marché", "Quai des Lavandières"], included: [vat(10)], extra: [cityTax(250)], guests: ["fr", "fr", "en", "de", "es"] },
  GB: { name: "United Kingdom", slug: "united-kingdom", timezone: "Europe/London", postalCode: "AA9 9AA", streets: ["Larkspur Street", "Cooper's Row", "Wexley Road", "Harbinger Lane", "Tallow Street", "Orchard Mews", "Fenwick Gardens", "Bellfounder Street", "Quince Square"], included: [vat(20)], extra: [], guests: ["en", "en", "en", "fr", "de"] },
  US: { name: "United States", slug: "united-states", timezone: "America/New_York", postalCode: "19999", streets: ["Larch Street", "West 9th Street", "Harlow Avenue", "Foundry Street", "Cedar Row", "East 31st Street", "Pearlman Avenue", "Beacon Place"], included: [], extra: [sales(14.75), { name: "hotel.taxesAndFees.destination_fee", euroCents: 900, byHotel: true }], guests: ["en", "en", "en", "es"] },
  SG: { name: "Singapore", slug: "singapore", timezone: "Asia/Singapore", postalCode: "299999", streets: ["Jalan Kenari", "Temasek Link", "Tanglin Rise", "Kampong Lane", "Hibiscus Road", "Angsana Street", "Merbau Road"], included: [gst(9), service(10)], extra: [], guests: ["en", "en", "zh", "fr"] },
  DE: { name: "Deutschland", slug: "deutschland", timezone: "Europe/Berlin", postalCode: "19999", numberLast: true, streets: ["Lindenhofstraße", "Gerbergasse", "Am Alten Speicher", "Kastanienweg", "Uhlenstraße", "Müllerplatz", "Wallstraße", "Färberstraße"], included: [vat(7)], extra: [cityTax(300)], guests: ["de", "de", "de", "en", "fr"] },
  ES: { name: "España", slug: "espana", timezone: "Europe/Madrid", postalCode: "28999", numberLast: true, streets: ["Calle del Almendro Real", "Calle de la Fragua", "Paseo de los Tilos", "Calle del Farol", "Plaza del Aljibe", "Avenida del Mirador", "Calle de las Hilanderas"], included: [vat(10)], extra: [], guests: ["es", "es", "es", "en", "fr"] },
  NL: { name: "Nederland", slug: "nederland", timezone: "Europe/Amsterdam", postalCode: "1999 AA", numberLast: true, streets: ["Kuiperskade", "Lijnbaanstraat", "Tulpstraat", "Oude Veerstraat", "Zeilmakersgracht", "Molenpad", "Vinkenlaan"], included: [vat(9)], extra: [cityTax(400)], guests: ["en", "en", "de", "fr"] },
  BE: { name: "Belgique", slug: "belgique", timezone: "Europe/Brussels", postalCode: "1099", streets: ["Rue de l'Étuve Neuve", "Rue des Brasseurs", "Avenue des Érables", "Place du Carillon", "Rue du Houblon", "Chaussée du Moulin"], included: [vat(6)], extra: [cityTax(424)], guests: ["fr", "fr", "en", "de"] },
  SE: { name: "Sverige", slug: "sweden", timezone: "Europe/Stockholm", postalCode: "199 99", numberLast: true, streets: ["Lingongatan", "Norra Hamnvägen", "Björkgränd", "Segelmakargatan", "Ugglevägen", "Kvarntorget"], included: [vat(12)], extra: [], guests: ["en", "en", "de"] },
  TR: { name: "Türkiye", slug: "turkiye", timezone: "Europe/Istanbul", postalCode: "34999", streets: ["Çınarlı Sokak", "Fener Yolu Caddesi", "Mimoza Sokak", "Bakırcılar Caddesi", "Yelkenci Sokak", "Gül Bahçe Sokak"], included: [vat(10)], extra: [], guests: ["en", "de", "fr"] },
  AE: { name: "United Arab Emirates", slug: "united-arab-emirates", timezone: "Asia/Dubai", postalCode: "99999", streets: ["Al Nakheel Street", "Pearl Diver Road", "Al Sidra Street", "Dhow Street", "Saffron Boulevard", "Al Ghaf Street"], included: [vat(5), service(10)], extra: [{ name: "hotel.taxesAndFees.municipality_fee", percentage: 4 }], guests: ["en", "en", "fr", "de"] },
  IE: { name: "Ireland", slug: "ireland", timezone: "Europe/Dublin", postalCode: "A99 AA99", streets: ["Heron Quay", "Weaver's Lane", "Thornbury Street", "Upper Fennel Street", "Castlemill Road", "Harper's Row"], included: [vat(9)], extra: [], guests: ["en", "en", "fr"] },
  BH: { name: "Bahrain", slug: "bahrain", timezone: "Asia/Bahrain", postalCode: "399", streets: ["Al Lulu Avenue", "Dilmun Road", "Palm Court Road", "Al Sadaf Street", "Harbour Gate Avenue"], included: [vat(10), service(10)], extra: [], guests: ["en", "en", "fr"] },
  CZ: { name: "Česko", slug: "czech-republic", timezone: "Europe/Prague", postalCode: "199 99", numberLast: true, streets: ["Lipová", "U Starého mlýna", "Zvonařská", "Na Výsluní", "Javorová", "Sklářská"], included: [vat(12)], extra: [cityTax(200)], guests: ["en", "de", "fr", "es"] },
  PT: { name: "Portugal", slug: "portugal", timezone: "Europe/Lisbon", postalCode: "1999-999", numberLast: true, streets: ["Rua das Amoreiras Novas", "Travessa do Farol", "Rua do Azulejo", "Largo da Nora", "Avenida dos Jacarandás", "Rua da Oliveira"], included: [vat(6)], extra: [cityTax(400)], guests: ["es", "en", "fr"] },
  CA: { name: "Canada", slug: "canada", timezone: "America/Toronto", postalCode: "A9A 9A9", streets: ["Maple Crescent", "Rideau Mill Street", "Birchwood Avenue", "Voyageur Street", "Lumber Lane", "Heritage Road"], included: [], extra: [{ name: "hotel.taxesAndFees.harmonized_sales_tax", percentage: 13 }], guests: ["en", "en", "fr"] },
  AU: { name: "Australia", slug: "australia", timezone: "Australia/Sydney", postalCode: "2999", streets: ["Banksia Street", "Wattle Lane", "Kingfisher Road", "Ironbark Street", "Lorikeet Parade", "Cooper Street"], included: [gst(10)], extra: [], guests: ["en", "en", "en", "zh"] },
  QA: { name: "Qatar", slug: "qatar", timezone: "Asia/Qatar", postalCode: "99", streets: ["Al Marjan Street", "Corniche Gardens", "Al Rawda Street", "Dune Road", "Oasis Street"], included: [service(10)], extra: [], guests: ["en", "en", "fr"] },
  BR: { name: "Brasil", slug: "brasil", timezone: "America/Sao_Paulo", postalCode: "70999-999", streets: ["Alameda dos Ipês", "Rua do Sabiá", "Avenida das Acácias", "Quadra das Palmeiras", "Rua do Cajueiro"], included: [service(10)], extra: [], guests: ["es", "en", "fr"] },
  AT: { name: "Österreich", slug: "osterreich", timezone: "Europe/Vienna", postalCode: "1099", numberLast: true, streets: ["Fliederweg", "Zuckerbäckergasse", "Am Rosenhügel", "Lautengasse", "Walzergasse", "Kastanienallee"], included: [vat(10)], extra: [], guests: ["de", "de", "en", "fr"] },
  HK: { name: "Hong Kong", slug: "hong-kong", timezone: "Asia/Hong_Kong", postalCode: "", streets: ["Lantern Street", "Jade Bay Road", "Tai Ping Lane", "Kingfisher Street", "Lotus Path", "Harbour Steps"], included: [service(10)], extra: [], guests: ["zh", "en", "en"] },
  CH: { name: "Suisse", slug: "suisse", timezone: "Europe/Zurich", postalCode: "3999", numberLast: true, streets: ["Enzianweg", "Uhrmachergasse", "Seeblickstrasse", "Am Brunnen", "Lärchenweg", "Bergliweg"], included: [vat(3.8)], extra: [cityTax(500)], guests: ["de", "fr", "en"] },
  IT: { name: "Italia", slug: "italia", timezone: "Europe/Rome", postalCode: "00199", streets: ["Via dei Cedri", "Via della Fornace Vecchia", "Piazza del Melograno", "Via dei Bottai", "Vicolo della Luna", "Viale dei Glicini"], included: [vat(10)], extra: [cityTax(600)], guests: ["en", "fr", "de", "es"] },
  KR: { name: "대한민국", slug: "south-korea", timezone: "Asia/Seoul", postalCode: "04999", streets: ["은하수로", "솔바람길", "달빛로", "매화길", "청기와로"], included: [vat(10)], extra: [], guests: ["en", "en", "zh"] },
};
