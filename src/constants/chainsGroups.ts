/** The hotel chains and groups whose logo the app shows, by their exact name in the hotels' records. */
interface ChainOrGroup {
  id: number;
  /** Path on the static host; spellings are the files' own. */
  logo: string;
  type: "chain" | "group";
}

export const CHAINS_GROUPS_BY_NAME: Readonly<Record<string, ChainOrGroup>> = {
  PULLMAN: { id: 23, logo: "chain-group/pullman.png", type: "chain" },
  ADAGIO: { id: 412, logo: "chain-group/adagio.png", type: "chain" },
  "HOLIDAY INN": { id: 31, logo: "chain-group/holiday-inn.png", type: "chain" },
  "HOLIDAY INN EXPRESS": { id: 30, logo: "chain-group/holiday-express.png", type: "chain" },
  COURTYARD: { id: 51, logo: "chain-group/courtyard.png", type: "chain" },
  "BEST WESTERN": { id: 15, logo: "chain-group/best-western.png", type: "chain" },
  "BEST WESTERN PLUS": { id: 13, logo: "chain-group/best-western-plus.png", type: "chain" },
  DOUBLETREE: { id: 47, logo: "chain-group/doubletree.png", type: "chain" },
  IBIS: { id: 18, logo: "chain-group/ibis-hotels.png", type: "chain" },
  "IBIS STYLES": { id: 16, logo: "chain-group/Ibis-styles.png", type: "chain" },
  "LOUVRE HOTELS": { id: 85, logo: "chain-group/louvre-hotels.png", type: "group" },
  KYRIAD: { id: 221, logo: "chain-group/kyriad.png", type: "chain" },
  CAMPANILE: { id: 220, logo: "chain-group/campanile.png", type: "chain" },
  "JURYS INN": { id: 274, logo: "chain-group/jurys-inn.png", type: "group" },
  MARRIOTT: { id: 48, logo: "chain-group/marriott.png", type: "chain" },
  MOXY: { id: 49, logo: "chain-group/moxy.png", type: "chain" },
  "RESIDENCE INN": { id: 526, logo: "chain-group/residence-inn.png", type: "chain" },
  "SPRINGHILL SUITES": { id: 401, logo: "chain-group/springhill-suites.png", type: "chain" },
  MERCURE: { id: 20, logo: "chain-group/mercure.png", type: "chain" },
  "MGALLERY BY SOFITEL": { id: 136, logo: "chain-group/mgallery-by-sofitel.png", type: "chain" },
  "NH HOTELS": { id: 677, logo: "chain-group/nh-hotels.png", type: "chain" },
  NOVOTEL: { id: 21, logo: "chain-group/novotel.png", type: "chain" },
  "THE HOXTON": { id: 1496, logo: "chain-group/the-hoxton.png", type: "chain" },
  "MILLENNIUM HOTELS & RESORTS": {
    id: 145,
    logo: "chain-group/millennium-hotels-resorts.png",
    type: "group",
  },
  WESTIN: { id: 391, logo: "chain-group/westin.png", type: "chain" },
  "STAYBRIDGE SUITES": { id: 793, logo: "chain-group/staybridge-suites.png", type: "chain" },
  SHERATON: { id: 392, logo: "chain-group/sheraton.png", type: "chain" },
  RAMADA: { id: 42, logo: "chain-group/ramada.png", type: "chain" },
  "DAYS INN": { id: 41, logo: "chain-group/days-inn.png", type: "chain" },
  "LA QUINTA": { id: 1152, logo: "chain-group/la-quinta.png", type: "chain" },
  KIMPTON: { id: 1123, logo: "chain-group/kimpton.png", type: "chain" },
  INTERCONTINENTAL: { id: 34, logo: "chain-group/intercontinental.png", type: "chain" },
  INDIGO: { id: 32, logo: "chain-group/indigo.png", type: "chain" },
  "HYATT REGENCY": { id: 193, logo: "chain-group/hyatt-regency.png", type: "chain" },
  "HYATT PLACE": { id: 586, logo: "chain-group/hyatt-place.png", type: "chain" },
  HILTON: { id: 46, logo: "chain-group/hilton.png", type: "chain" },
  HAMPTON: { id: 457, logo: "chain-group/hampton.png", type: "chain" },
  "GARDEN INN": { id: 271, logo: "chain-group/garden-inn.png", type: "chain" },
  "FAIRFIELD INN & SUITES": { id: 52, logo: "chain-group/fairfield-inn-suites.png", type: "chain" },
  "EMBASSY SUITES": { id: 456, logo: "chain-group/embassy-suites.png", type: "chain" },
  "CROWNE PLAZA": { id: 33, logo: "chain-group/crowne-plaza.png", type: "chain" },
  "COMFORT INN": { id: 24, logo: "chain-group/comfort-inn.png", type: "chain" },
  "QUALITY INN": { id: 25, logo: "chain-group/quality-inn.png", type: "chain" },
  "SHANGRI LA": { id: 807, logo: "chain-group/shangri-la.png", type: "group" },
  SOFITEL: { id: 22, logo: "chain-group/sofitel.png", type: "chain" },
  "REGAL HOTELS INTERNATIONAL": {
    id: 1180,
    logo: "chain-group/regal-hotels-international.png",
    type: "group",
  },
  "PAN PACIFIC": { id: 1389, logo: "chain-group/pan-pacific.png", type: "chain" },
  "THE ASCOTT LIMITED": { id: 624, logo: "chain-group/the-ascott-limited.png", type: "group" },
  "FULLERTON HOTELS & RESORTS": { id: 1332, logo: "chain-group/fullerton-hotels-resorts.png", type: "chain" },
  "AMARA HOTELS & RESORTS": { id: 1437, logo: "chain-group/amara-hotels-resorts.png", type: "group" },
};

/** The chain's entry, else the group's. */
export function findChainOrGroup(
  chain: string | null | undefined,
  group: string | null | undefined,
): ChainOrGroup | undefined {
  const name = [chain, group].find((key) => key && Object.hasOwn(CHAINS_GROUPS_BY_NAME, key));
  return name ? CHAINS_GROUPS_BY_NAME[name] : undefined;
}
