/**
 * Where the hotels stand. Hotels are scattered around the districts' centres, so a district's point and reach keep
 * them on land, and its number of hotels makes the middle of a city denser than its edge.
 */

/** Name, latitude, longitude, number of hotels, reach in metres (520 if left out), place page of its own. */
type DistrictRow = [name: string, lat: number, lon: number, hotels: number, reach?: number, slug?: string];

interface CityRow {
  key: string;
  /** The place page under which the city is searched; its parts give the region and the country. */
  slug: string;
  /** Further place pages that mean the same city. */
  aliases?: string[];
  name: string;
  /** Its name in languages that call it otherwise; "hk" is Chinese in traditional characters, where they differ. */
  names?: Partial<Record<"en" | "fr" | "de" | "es" | "it" | "nl" | "pt" | "tr" | "zh" | "hk" | "ko", string>>;
  country: string;
  /** Where a country has several. */
  timezone?: string;
  /** Where it follows the city: "#" is a digit from 1 to 9. */
  postalCode?: string;
  /** Price level; 1 is Lyon or Cologne. */
  price: number;
  districts: DistrictRow[];
}

// prettier-ignore
const CITY_ROWS: CityRow[] = [
  // Default cities of the markets
  {
    key: "paris", slug: "france/ile-de-france/paris", name: "Paris", names: { it: "Parigi", nl: "Parijs", zh: "巴黎", ko: "파리" }, country: "FR", postalCode: "7500#", price: 1.25,
    districts: [
      ["Opéra", 48.8719, 2.3316, 8], ["Saint-Lazare", 48.8757, 2.325, 5], ["Champs-Élysées", 48.8707, 2.3045, 6],
      ["Le Marais", 48.8588, 2.36, 6], ["Louvre", 48.8648, 2.3395, 4], ["Montmartre", 48.885, 2.3385, 6],
      ["Gare du Nord", 48.8795, 2.3535, 5], ["République", 48.8672, 2.3645, 4], ["Bastille", 48.8525, 2.372, 4],
      ["Gare de Lyon", 48.8455, 2.3765, 4], ["Quartier latin", 48.848, 2.347, 4], ["Saint-Germain-des-Prés", 48.8525, 2.332, 4],
      ["Montparnasse", 48.8415, 2.322, 4], ["Tour Eiffel", 48.854, 2.301, 3], ["Passy", 48.861, 2.278, 2],
      ["Batignolles", 48.887, 2.317, 2], ["Bercy", 48.8385, 2.39, 2], ["La Défense", 48.8915, 2.2415, 2],
      ["Boulogne-Billancourt", 48.838, 2.244, 2, 600], ["Montreuil", 48.858, 2.438, 1, 600],
    ],
  },
  {
    key: "london", slug: "united-kingdom/england/greater-london/london", name: "London", names: { fr: "Londres", es: "Londres", it: "Londra", nl: "Londen", pt: "Londres", tr: "Londra", zh: "伦敦", hk: "倫敦", ko: "런던" }, country: "GB", price: 1.4,
    districts: [
      ["Soho", 51.5137, -0.134, 6], ["Covent Garden", 51.5125, -0.1235, 4, 250], ["Mayfair", 51.5105, -0.1475, 4],
      ["Paddington", 51.516, -0.175, 6], ["Kensington", 51.499, -0.193, 5], ["South Kensington", 51.494, -0.176, 5],
      ["Victoria", 51.495, -0.142, 5], ["Westminster", 51.4985, -0.133, 3, 250], ["King's Cross", 51.5305, -0.123, 5],
      ["Bloomsbury", 51.5215, -0.127, 5], ["Shoreditch", 51.5255, -0.0785, 4], ["Liverpool Street", 51.5175, -0.08, 3],
      ["City of London", 51.5135, -0.092, 3, 250], ["Southwark", 51.5035, -0.098, 3], ["Waterloo", 51.5015, -0.112, 3, 250],
      ["Marylebone", 51.5195, -0.153, 4], ["Camden", 51.539, -0.143, 2], ["Notting Hill", 51.5095, -0.199, 2],
      ["Hammersmith", 51.493, -0.223, 1], ["Greenwich", 51.479, -0.008, 1, 250], ["Canary Wharf", 51.5045, -0.018, 1, 120],
      ["Stratford", 51.543, -0.004, 1], ["Islington", 51.537, -0.103, 2],
    ],
  },
  {
    key: "new-york", slug: "united-states/new-york", aliases: ["united-states/new-york/new-york-city", "united-states/new-york/new-york"], name: "New York", names: { es: "Nueva York", pt: "Nova York", zh: "纽约", hk: "紐約", ko: "뉴욕" }, country: "US", price: 1.55,
    districts: [
      ["Midtown", 40.7549, -73.984, 10, 450], ["Times Square", 40.758, -73.9855, 6, 300], ["Chelsea", 40.7465, -73.9985, 4],
      ["Upper West Side", 40.787, -73.9754, 4], ["Upper East Side", 40.7736, -73.9566, 3], ["SoHo", 40.7233, -74.002, 4],
      ["Lower East Side", 40.7168, -73.9861, 4], ["Financial District", 40.7085, -74.0095, 4, 250], ["Harlem", 40.8116, -73.9465, 2],
      ["Williamsburg", 40.7135, -73.957, 4, 300], ["Downtown Brooklyn", 40.6925, -73.986, 3], ["Long Island City", 40.7475, -73.94, 4, 300],
    ],
  },
  {
    key: "singapore", slug: "singapore/singapore", name: "Singapore", names: { fr: "Singapour", de: "Singapur", es: "Singapur", pt: "Singapura", tr: "Singapur", zh: "新加坡", ko: "싱가포르" }, country: "SG", price: 1.3,
    districts: [
      ["Orchard", 1.3045, 103.832, 8], ["Marina Bay", 1.2825, 103.8585, 4, 200], ["Bugis", 1.3005, 103.856, 5],
      ["Chinatown", 1.2835, 103.844, 5, 300], ["Clarke Quay", 1.2895, 103.8455, 4, 250], ["Kallang", 1.311, 103.866, 3, 350],
      ["Novena", 1.3205, 103.8435, 3], ["Katong", 1.305, 103.904, 3, 300],
      ["Outram", 1.2805, 103.838, 4, 250, "singapore/singapore/outram"], ["Rochor", 1.3035, 103.852, 4, 250, "singapore/singapore/rochor"],
      ["Changi", 1.3575, 103.987, 4, 300, "singapore/singapore/changi"], ["Little India", 1.3065, 103.851, 4, 250, "singapore/singapore/little-india"],
    ],
  },
  {
    key: "berlin", slug: "deutschland/berlin", name: "Berlin", names: { es: "Berlín", it: "Berlino", nl: "Berlijn", pt: "Berlim", zh: "柏林", ko: "베를린" }, country: "DE", price: 0.95,
    districts: [
      ["Mitte", 52.5235, 13.4005, 9], ["Alexanderplatz", 52.522, 13.4145, 5], ["Prenzlauer Berg", 52.539, 13.4245, 5],
      ["Kreuzberg", 52.499, 13.403, 5], ["Friedrichshain", 52.5145, 13.454, 4], ["Charlottenburg", 52.505, 13.3055, 6],
      ["Potsdamer Platz", 52.508, 13.376, 4], ["Schöneberg", 52.489, 13.353, 3], ["Wedding", 52.548, 13.359, 2], ["Neukölln", 52.481, 13.435, 2],
    ],
  },
  {
    key: "madrid", slug: "espana/comunidad-de-madrid/madrid", name: "Madrid", names: { zh: "马德里", hk: "馬德里", ko: "마드리드" }, country: "ES", price: 0.95,
    districts: [
      ["Sol", 40.4168, -3.7038, 7], ["Gran Vía", 40.4203, -3.7058, 6], ["Malasaña", 40.4265, -3.704, 4], ["Salamanca", 40.4297, -3.6795, 6],
      ["Atocha", 40.408, -3.692, 4], ["Chamberí", 40.4345, -3.7035, 4], ["Retiro", 40.4125, -3.676, 3], ["Chamartín", 40.4625, -3.6766, 4], ["Barajas", 40.473, -3.58, 3, 500],
    ],
  },
  {
    key: "amsterdam", slug: "nederland/noord-holland/amsterdam", name: "Amsterdam", names: { es: "Ámsterdam", pt: "Amsterdã", zh: "阿姆斯特丹", ko: "암스테르담" }, country: "NL", price: 1.3,
    districts: [
      ["Centrum", 52.3715, 4.8945, 8], ["Jordaan", 52.3745, 4.881, 4, 250], ["De Pijp", 52.3545, 4.8935, 5], ["Museumkwartier", 52.3575, 4.8805, 5],
      ["Oud-West", 52.366, 4.8685, 4], ["Zuidas", 52.338, 4.873, 4], ["Oost", 52.3605, 4.926, 3], ["Sloterdijk", 52.389, 4.838, 3], ["Schiphol", 52.301, 4.76, 3, 300],
    ],
  },
  {
    key: "brussels", slug: "belgique/region-de-bruxelles-capitale/bruxelles", aliases: ["belgie/brussels-hoofdstedelijk-gewest/brussel"], name: "Bruxelles", names: { en: "Brussels", de: "Brüssel", es: "Bruselas", nl: "Brussel", pt: "Bruxelas", tr: "Brüksel", zh: "布鲁塞尔", hk: "布魯塞爾", ko: "브뤼셀" }, country: "BE", price: 0.95,
    districts: [
      ["Grand-Place", 50.8467, 4.3525, 7], ["Sablon", 50.8405, 4.3555, 4], ["Quartier européen", 50.8425, 4.381, 6], ["Ixelles", 50.833, 4.366, 4],
      ["Saint-Gilles", 50.829, 4.345, 3], ["Gare du Nord", 50.86, 4.36, 4], ["Gare du Midi", 50.836, 4.337, 3], ["Zaventem", 50.882, 4.472, 2, 500],
    ],
  },
  {
    key: "stockholm", slug: "sweden/stockholms-lan", aliases: ["sweden/stockholms-lan/stockholm", "sweden/stockholm"], name: "Stockholm", names: { es: "Estocolmo", it: "Stoccolma", pt: "Estocolmo", zh: "斯德哥尔摩", hk: "斯德哥爾摩", ko: "스톡홀름" }, country: "SE", price: 1.2,
    districts: [
      ["Norrmalm", 59.3345, 18.063, 8, 400], ["Östermalm", 59.3375, 18.083, 5, 300], ["Södermalm", 59.3145, 18.071, 6, 400], ["Vasastan", 59.3435, 18.05, 5],
      ["Gamla stan", 59.325, 18.0705, 2, 120], ["Kungsholmen", 59.3325, 18.03, 3, 300], ["Hammarby", 59.3035, 18.1, 2, 200],
    ],
  },
  {
    key: "istanbul", slug: "turkiye/istanbul", name: "İstanbul", names: { en: "Istanbul", fr: "Istanbul", de: "Istanbul", es: "Estambul", it: "Istanbul", nl: "Istanbul", pt: "Istambul", zh: "伊斯坦布尔", hk: "伊斯坦堡", ko: "이스탄불" }, country: "TR", price: 0.75,
    districts: [
      ["Sultanahmet", 41.0075, 28.974, 7, 300], ["Beyoğlu", 41.035, 28.978, 7, 300], ["Taksim", 41.0385, 28.985, 5, 300], ["Karaköy", 41.0265, 28.974, 3, 150],
      ["Şişli", 41.06, 28.987, 5], ["Nişantaşı", 41.052, 28.9925, 4], ["Kadıköy", 40.99, 29.031, 4, 300], ["Levent", 41.081, 29.011, 3],
    ],
  },
  {
    key: "abu-dhabi", slug: "united-arab-emirates/abu-dhabi", name: "Abu Dhabi", names: { fr: "Abou Dabi", zh: "阿布扎比", ko: "아부다비" }, country: "AE", price: 1.1,
    districts: [
      ["Al Markaziyah", 24.4855, 54.3585, 7], ["Al Zahiyah", 24.4925, 54.3745, 6, 300], ["Al Khalidiyah", 24.4695, 54.3475, 5, 300], ["Al Bateen", 24.4535, 54.342, 3, 300],
      ["Al Maqtaa", 24.4115, 54.489, 3, 300], ["Yas Island", 24.4885, 54.605, 5, 400], ["Saadiyat", 24.5335, 54.433, 3, 250], ["Masdar City", 24.4295, 54.618, 2],
    ],
  },
  {
    key: "dublin", slug: "ireland/county-dublin/dublin", name: "Dublin", names: { es: "Dublín", it: "Dublino", zh: "都柏林", ko: "더블린" }, country: "IE", price: 1.25,
    districts: [
      ["Temple Bar", 53.3445, -6.264, 6, 200], ["St Stephen's Green", 53.337, -6.26, 6], ["Smithfield", 53.349, -6.278, 4, 200], ["O'Connell Street", 53.351, -6.26, 5, 250],
      ["Docklands", 53.3415, -6.238, 4, 200], ["Ballsbridge", 53.329, -6.229, 4, 300], ["Drumcondra", 53.37, -6.253, 2], ["Swords", 53.456, -6.22, 2, 500],
    ],
  },
  {
    key: "manama", slug: "bahrain/manama", name: "Manama", names: { zh: "麦纳麦", hk: "麥納麥", ko: "마나마" }, country: "BH", price: 0.95,
    districts: [["Adliya", 26.2155, 50.5905, 6], ["Juffair", 26.216, 50.605, 6, 300], ["Hoora", 26.2335, 50.5925, 5, 250], ["Seef", 26.234, 50.536, 5, 250], ["Manama Souq", 26.2315, 50.576, 4, 200]],
  },
  {
    key: "prague", slug: "czech-republic/prague", aliases: ["cesko/praha", "ceska-republika/praha"], name: "Praha", names: { en: "Prague", fr: "Prague", de: "Prag", es: "Praga", it: "Praga", nl: "Praag", pt: "Praga", tr: "Prag", zh: "布拉格", ko: "프라하" }, country: "CZ", price: 0.85,
    districts: [
      ["Staré Město", 50.087, 14.423, 7, 250], ["Nové Město", 50.078, 14.425, 7], ["Malá Strana", 50.0865, 14.403, 4, 200], ["Vinohrady", 50.0755, 14.4445, 5],
      ["Žižkov", 50.0845, 14.452, 3], ["Karlín", 50.0925, 14.45, 3, 200], ["Smíchov", 50.071, 14.402, 3], ["Holešovice", 50.1025, 14.4385, 2, 300],
    ],
  },
  {
    key: "lisbon", slug: "portugal/lisboa", aliases: ["portugal/lisboa/lisboa"], name: "Lisboa", names: { en: "Lisbon", fr: "Lisbonne", de: "Lissabon", it: "Lisbona", nl: "Lissabon", tr: "Lizbon", zh: "里斯本", ko: "리스본" }, country: "PT", price: 0.95,
    districts: [
      ["Baixa", 38.7115, -9.1375, 6, 200], ["Chiado", 38.711, -9.1425, 5, 200], ["Avenida da Liberdade", 38.72, -9.146, 6], ["Alfama", 38.7125, -9.1295, 3, 150],
      ["Saldanha", 38.7345, -9.1455, 5], ["Príncipe Real", 38.7165, -9.149, 3], ["Parque das Nações", 38.768, -9.099, 4, 250], ["Belém", 38.6995, -9.2055, 2, 150],
    ],
  },
  {
    key: "ottawa", slug: "canada/ontario/ottawa", name: "Ottawa", names: { zh: "渥太华", hk: "渥太華", ko: "오타와" }, country: "CA", price: 0.95,
    districts: [["ByWard Market", 45.4275, -75.692, 6, 250], ["Centretown", 45.415, -75.695, 7], ["Sandy Hill", 45.423, -75.68, 3, 250], ["The Glebe", 45.4025, -75.689, 3, 250], ["Westboro", 45.391, -75.755, 3], ["Kanata", 45.309, -75.911, 3, 600]],
  },
  {
    key: "canberra", slug: "australia/australian-capital-territory/canberra", name: "Canberra", names: { zh: "堪培拉", hk: "坎培拉", ko: "캔버라" }, country: "AU", price: 0.95,
    districts: [["Civic", -35.279, 149.131, 7, 300], ["Braddon", -35.2725, 149.135, 4], ["Barton", -35.308, 149.1355, 5, 300], ["Kingston", -35.3155, 149.144, 3, 250], ["Dickson", -35.251, 149.14, 3], ["Belconnen", -35.238, 149.066, 2, 300]],
  },
  {
    key: "doha", slug: "qatar/doha", name: "Doha", names: { zh: "多哈", ko: "도하" }, country: "QA", price: 1,
    districts: [["West Bay", 25.3225, 51.527, 7, 250], ["Souq Waqif", 25.287, 51.5325, 5, 200], ["Al Sadd", 25.2835, 51.499, 5], ["Msheireb", 25.2855, 51.5265, 4, 200], ["The Pearl", 25.371, 51.547, 3, 120], ["Lusail", 25.42, 51.504, 2, 300]],
  },
  {
    key: "brasilia", slug: "brasil/brasilia", aliases: ["brasil/distrito-federal/brasilia"], name: "Brasília", names: { en: "Brasilia", fr: "Brasilia", de: "Brasília", zh: "巴西利亚", hk: "巴西利亞", ko: "브라질리아" }, country: "BR", price: 0.65,
    districts: [["Setor Hoteleiro Norte", -15.7885, -47.8865, 7], ["Setor Hoteleiro Sul", -15.796, -47.888, 6], ["Asa Norte", -15.765, -47.884, 4, 500], ["Asa Sul", -15.815, -47.9, 4, 500], ["Sudoeste", -15.797, -47.925, 2]],
  },
  {
    key: "vienna", slug: "osterreich/wien", aliases: ["austria/vienna", "osterreich/wien/wien"], name: "Wien", names: { en: "Vienna", fr: "Vienne", es: "Viena", it: "Vienna", nl: "Wenen", pt: "Viena", tr: "Viyana", zh: "维也纳", hk: "維也納", ko: "빈" }, country: "AT", price: 1.05,
    districts: [["Innere Stadt", 48.2085, 16.371, 8], ["Neubau", 48.2025, 16.349, 5], ["Wieden", 48.193, 16.369, 4], ["Leopoldstadt", 48.2175, 16.391, 4], ["Landstraße", 48.198, 16.3925, 4], ["Mariahilf", 48.1965, 16.352, 4], ["Favoriten", 48.178, 16.378, 3]],
  },
  {
    key: "hong-kong-island", slug: "hong-kong/hong-kong-island", name: "Hong Kong Island", names: { fr: "Île de Hong Kong", zh: "香港岛", hk: "香港島", ko: "홍콩섬" }, country: "HK", price: 1.3,
    districts: [["Central", 22.2815, 114.156, 6, 150], ["Wan Chai", 22.2775, 114.173, 7, 150], ["Causeway Bay", 22.2795, 114.184, 6, 150], ["Sheung Wan", 22.2855, 114.1495, 5, 120], ["North Point", 22.2905, 114.199, 3, 120], ["Aberdeen", 22.2495, 114.153, 2, 100]],
  },
  {
    key: "kowloon", slug: "hong-kong/kowloon", name: "Kowloon", names: { zh: "九龙", hk: "九龍", ko: "주룽" }, country: "HK", price: 1.15,
    districts: [["Tsim Sha Tsui", 22.2985, 114.1725, 7, 180, "hong-kong/kowloon/tsim-sha-tsui"], ["Mong Kok", 22.319, 114.17, 5, 250, "hong-kong/kowloon/mong-kok"], ["Jordan", 22.305, 114.171, 4, 200], ["Hung Hom", 22.306, 114.184, 3, 150], ["Kowloon City", 22.328, 114.19, 2, 200]],
  },
  {
    key: "tsuen-wan", slug: "hong-kong/new-territories/tsuen-wan", name: "Tsuen Wan", names: { zh: "荃湾", hk: "荃灣", ko: "췬완" }, country: "HK", price: 0.95,
    districts: [["Tsuen Wan", 22.3725, 114.116, 6, 250], ["Kwai Fong", 22.357, 114.13, 3, 200]],
  },
  {
    key: "bern", slug: "suisse/bern", aliases: ["suisse/canton-de-berne/berne", "schweiz/bern"], name: "Bern", names: { fr: "Berne", es: "Berna", it: "Berna", pt: "Berna", zh: "伯尔尼", hk: "伯恩", ko: "베른" }, country: "CH", price: 1.25,
    districts: [["Altstadt", 46.9485, 7.4455, 8, 200], ["Länggasse", 46.9525, 7.43, 5], ["Kirchenfeld", 46.942, 7.451, 4, 250], ["Wankdorf", 46.963, 7.465, 4], ["Bümpliz", 46.942, 7.392, 2]],
  },
  {
    key: "rome", slug: "italia/lazio/citta-metropolitana-di-roma/roma", aliases: ["italia/roma", "italy/rome"], name: "Roma", names: { en: "Rome", fr: "Rome", de: "Rom", nl: "Rome", zh: "罗马", hk: "羅馬", ko: "로마" }, country: "IT", price: 1.05,
    districts: [
      ["Termini", 41.901, 12.501, 8], ["Monti", 41.8955, 12.4925, 5], ["Trevi", 41.901, 12.483, 6, 300], ["Trastevere", 41.8885, 12.467, 4, 250], ["Prati", 41.9085, 12.462, 5],
      ["Campo de' Fiori", 41.8965, 12.473, 3, 200], ["Parioli", 41.924, 12.488, 3], ["EUR", 41.8325, 12.47, 3],
    ],
  },
  {
    key: "seoul", slug: "south-korea/seoul", aliases: ["coree-du-sud/seoul", "korea/seoul"], name: "서울", names: { en: "Seoul", fr: "Séoul", de: "Seoul", es: "Seúl", it: "Seul", nl: "Seoel", pt: "Seul", tr: "Seul", zh: "首尔", hk: "首爾", ko: "서울" }, country: "KR", price: 0.95,
    districts: [["명동", 37.5635, 126.985, 8], ["강남", 37.498, 127.0275, 7], ["홍대", 37.556, 126.9235, 5], ["종로", 37.571, 126.9895, 5], ["이태원", 37.5345, 126.994, 4, 250], ["잠실", 37.5125, 127.101, 3], ["여의도", 37.5225, 126.9255, 3, 300]],
  },

  // Further popular destinations, and the towns of the big airports
  { key: "lyon", slug: "france/auvergne-rhone-alpes/rhone/lyon", name: "Lyon", names: { es: "Lyon", zh: "里昂", ko: "리옹" }, country: "FR", postalCode: "6900#", price: 1, districts: [["Presqu'île", 45.764, 4.8345, 6, 200], ["Part-Dieu", 45.7605, 4.8585, 6], ["Vieux Lyon", 45.7625, 4.826, 3, 150], ["Confluence", 45.743, 4.8185, 2, 150], ["Croix-Rousse", 45.7765, 4.832, 2]] },
  { key: "marseille", slug: "france/provence-alpes-cote-d-azur/bouches-du-rhone/marseille", name: "Marseille", names: { de: "Marseille", es: "Marsella", it: "Marsiglia", zh: "马赛", hk: "馬賽", ko: "마르세유" }, country: "FR", postalCode: "1300#", price: 0.95, districts: [["Vieux-Port", 43.2975, 5.3775, 6, 250], ["La Joliette", 43.305, 5.369, 3, 200], ["Saint-Charles", 43.302, 5.383, 4], ["Prado", 43.2735, 5.391, 3]] },
  { key: "bordeaux", slug: "france/nouvelle-aquitaine/gironde/bordeaux", name: "Bordeaux", names: { es: "Burdeos", zh: "波尔多", hk: "波爾多", ko: "보르도" }, country: "FR", postalCode: "33000", price: 0.95, districts: [["Saint-Pierre", 44.8395, -0.5735, 5, 250], ["Gare Saint-Jean", 44.826, -0.5595, 4, 250], ["Chartrons", 44.8545, -0.573, 3, 250], ["Mérignac", 44.8385, -0.645, 3, 600]] },
  { key: "toulouse", slug: "france/occitanie/haute-garonne/toulouse", name: "Toulouse", names: { es: "Toulouse", it: "Tolosa", zh: "图卢兹", hk: "圖盧茲", ko: "툴루즈" }, country: "FR", postalCode: "31000", price: 0.85, districts: [["Capitole", 43.6045, 1.444, 6, 300], ["Matabiau", 43.61, 1.453, 4, 300], ["Blagnac", 43.635, 1.395, 3, 500]] },
  { key: "roissy", slug: "france/ile-de-france/roissy-en-france", name: "Roissy-en-France", country: "FR", postalCode: "95700", price: 0.85, districts: [["Village", 49.0035, 2.516, 6], ["Aéroport", 49.0105, 2.559, 3, 250]] },
  { key: "heathrow", slug: "united-kingdom/england/greater-london/heathrow", name: "Heathrow", country: "GB", price: 0.95, districts: [["Bath Road", 51.481, -0.447, 6, 300], ["Hayes", 51.501, -0.417, 3, 400]] },
  { key: "rotterdam", slug: "nederland/zuid-holland/rotterdam", name: "Rotterdam", names: { zh: "鹿特丹", ko: "로테르담" }, country: "NL", price: 0.95, districts: [["Centrum", 51.9215, 4.477, 6], ["Kop van Zuid", 51.9045, 4.489, 3, 150], ["Delfshaven", 51.916, 4.45, 2]] },
  { key: "den-haag", slug: "nederland/zuid-holland/den-haag", name: "Den Haag", names: { en: "The Hague", fr: "La Haye", es: "La Haya", it: "L'Aia", pt: "Haia", tr: "Lahey", zh: "海牙", ko: "헤이그" }, country: "NL", price: 0.95, districts: [["Centrum", 52.0775, 4.313, 6], ["Scheveningen", 52.1055, 4.283, 4, 250]] },
  { key: "utrecht", slug: "nederland/utrecht/utrecht", name: "Utrecht", names: { zh: "乌得勒支", hk: "烏特勒支", ko: "위트레흐트" }, country: "NL", price: 0.95, districts: [["Binnenstad", 52.091, 5.121, 6], ["Oog in Al", 52.086, 5.094, 2, 250]] },
  { key: "breda", slug: "nederland/noord-brabant/breda", name: "Breda", names: { zh: "布雷达", hk: "布雷達", ko: "브레다" }, country: "NL", price: 0.8, districts: [["Centrum", 51.588, 4.777, 5]] },
  { key: "zurich", slug: "suisse/canton-de-zurich/zurich", name: "Zürich", names: { en: "Zurich", fr: "Zurich", es: "Zúrich", it: "Zurigo", pt: "Zurique", zh: "苏黎世", hk: "蘇黎世", ko: "취리히" }, country: "CH", price: 1.5, districts: [["Altstadt", 47.3735, 8.541, 6, 250], ["Zürich West", 47.3885, 8.517, 4], ["Oerlikon", 47.411, 8.545, 3], ["Enge", 47.364, 8.53, 2, 200]] },
  { key: "geneva", slug: "suisse/canton-de-geneve/geneve", name: "Genève", names: { en: "Geneva", de: "Genf", es: "Ginebra", it: "Ginevra", pt: "Genebra", tr: "Cenevre", zh: "日内瓦", hk: "日內瓦", ko: "제네바" }, country: "CH", price: 1.45, districts: [["Pâquis", 46.211, 6.147, 6, 200], ["Vieille-Ville", 46.201, 6.148, 4, 200], ["Cornavin", 46.21, 6.141, 3, 200], ["Aéroport", 46.229, 6.113, 3, 300]] },
  { key: "lausanne", slug: "suisse/vaud/lausanne", name: "Lausanne", names: { it: "Losanna", es: "Lausana", zh: "洛桑", ko: "로잔" }, country: "CH", price: 1.25, districts: [["Centre", 46.5205, 6.632, 5], ["Ouchy", 46.5095, 6.6265, 3, 200]] },
  { key: "basel", slug: "suisse/basel-stadt/basel", name: "Basel", names: { fr: "Bâle", es: "Basilea", it: "Basilea", nl: "Bazel", pt: "Basileia", zh: "巴塞尔", hk: "巴塞爾", ko: "바젤" }, country: "CH", price: 1.25, districts: [["Altstadt", 47.555, 7.588, 4, 250], ["Bahnhof SBB", 47.5485, 7.589, 4], ["Kleinbasel", 47.563, 7.597, 3, 250]] },
  { key: "liege", slug: "belgique/wallonie/liege", name: "Liège", names: { de: "Lüttich", es: "Lieja", it: "Liegi", nl: "Luik", zh: "列日", ko: "리에주" }, country: "BE", price: 0.75, districts: [["Centre", 50.642, 5.572, 5, 250], ["Guillemins", 50.6255, 5.5665, 3, 250]] },
  { key: "antwerp", slug: "belgique/vlaams-gewest/antwerpen", name: "Antwerpen", names: { en: "Antwerp", fr: "Anvers", es: "Amberes", it: "Anversa", pt: "Antuérpia", tr: "Anvers", zh: "安特卫普", hk: "安特衛普", ko: "안트베르펜" }, country: "BE", price: 0.9, districts: [["Oude Stad", 51.2185, 4.405, 6, 250], ["Centraal", 51.216, 4.42, 5], ["Eilandje", 51.2305, 4.409, 2, 120]] },
  { key: "namur", slug: "belgique/wallonie/namur", name: "Namur", names: { nl: "Namen", zh: "那慕尔", hk: "那慕爾", ko: "나뮈르" }, country: "BE", price: 0.75, districts: [["Centre", 50.466, 4.866, 5, 200]] },
  { key: "mons", slug: "belgique/region-wallonne/hainaut/mons", name: "Mons", names: { nl: "Bergen", zh: "蒙斯", ko: "몽스" }, country: "BE", price: 0.7, districts: [["Centre", 50.454, 3.952, 4]] },
  { key: "dubai", slug: "united-arab-emirates/dubai", name: "Dubai", names: { fr: "Dubaï", es: "Dubái", zh: "迪拜", hk: "杜拜", ko: "두바이" }, country: "AE", price: 1.2, districts: [["Downtown", 25.195, 55.275, 7], ["Dubai Marina", 25.077, 55.139, 6, 200], ["Deira", 25.269, 55.325, 6, 300, "united-arab-emirates/dubai/dubai/deira"], ["Al Barsha 1", 25.113, 55.2, 6, 350, "united-arab-emirates/dubai/dubai/al-barsha/al-barsha-1"], ["Bur Dubai", 25.253, 55.296, 4, 250], ["Business Bay", 25.183, 55.273, 3, 200]] },
  { key: "sharjah", slug: "united-arab-emirates/sharjah/sharjah", name: "Sharjah", names: { fr: "Charjah", zh: "沙迦", ko: "샤르자" }, country: "AE", price: 0.8, districts: [["Al Majaz", 25.3235, 55.387, 5, 200], ["Al Taawun", 25.307, 55.374, 3, 200]] },
  { key: "toronto", slug: "canada/ontario/toronto-division/toronto", name: "Toronto", names: { zh: "多伦多", hk: "多倫多", ko: "토론토" }, country: "CA", timezone: "America/Toronto", price: 1.15, districts: [["Entertainment District", 43.6465, -79.39, 7, 250], ["Yorkville", 43.6705, -79.391, 4], ["Downtown Yonge", 43.656, -79.381, 6], ["Airport", 43.687, -79.595, 3, 400]] },
  { key: "montreal", slug: "canada/quebec/montreal", name: "Montréal", names: { en: "Montreal", de: "Montreal", es: "Montreal", it: "Montréal", nl: "Montreal", pt: "Montreal", tr: "Montreal", zh: "蒙特利尔", hk: "滿地可", ko: "몬트리올" }, country: "CA", price: 1, districts: [["Centre-ville", 45.5015, -73.573, 8], ["Vieux-Montréal", 45.5055, -73.5575, 5, 200], ["Le Plateau", 45.5225, -73.579, 4], ["Quartier latin", 45.515, -73.563, 3]] },
  { key: "vancouver", slug: "canada/british-columbia/metro-vancouver/vancouver", name: "Vancouver", names: { zh: "温哥华", hk: "溫哥華", ko: "밴쿠버" }, country: "CA", timezone: "America/Vancouver", price: 1.25, districts: [["Downtown", 49.2825, -123.12, 7, 300], ["Yaletown", 49.276, -123.1195, 3, 150], ["West End", 49.286, -123.133, 3, 250], ["Mount Pleasant", 49.26, -123.1, 2]] },
  { key: "mississauga", slug: "canada/ontario/regional-municipality-of-peel/mississauga", name: "Mississauga", names: { zh: "密西沙加", ko: "미시소가" }, country: "CA", price: 0.9, districts: [["City Centre", 43.593, -79.643, 4], ["Airport Corporate", 43.641, -79.611, 4]] },
  { key: "calgary", slug: "canada/alberta/division-no-6/calgary", name: "Calgary", names: { zh: "卡尔加里", hk: "卡加利", ko: "캘거리" }, country: "CA", timezone: "America/Edmonton", price: 0.9, districts: [["Downtown", 51.046, -114.069, 6], ["Beltline", 51.039, -114.075, 3]] },
  { key: "sydney", slug: "australia/new-south-wales/council-of-the-city-of-sydney/sydney", name: "Sydney", names: { es: "Sídney", zh: "悉尼", ko: "시드니" }, country: "AU", price: 1.25, districts: [["CBD", -33.87, 151.2075, 8, 250], ["Surry Hills", -33.8845, 151.211, 5, 300], ["The Rocks", -33.861, 151.2085, 3, 100], ["Potts Point", -33.8735, 151.2235, 3, 150], ["Parramatta", -33.8145, 151.0045, 4], ["Bondi", -33.8895, 151.269, 3, 200]] },
  { key: "melbourne", slug: "australia/victoria/melbourne-city/melbourne", name: "Melbourne", names: { zh: "墨尔本", hk: "墨爾本", ko: "멜버른" }, country: "AU", timezone: "Australia/Melbourne", price: 1.1, districts: [["CBD", -37.8135, 144.963, 8], ["Southbank", -37.825, 144.9625, 4, 250], ["Fitzroy", -37.798, 144.978, 3], ["St Kilda", -37.864, 144.983, 3, 200]] },
  { key: "perth", slug: "australia/western-australia/city-of-perth/perth", name: "Perth", names: { zh: "珀斯", ko: "퍼스" }, country: "AU", timezone: "Australia/Perth", price: 0.95, districts: [["CBD", -31.9525, 115.859, 6, 250], ["Northbridge", -31.9465, 115.858, 4, 250]] },
  { key: "adelaide", slug: "australia/south-australia/adelaide-city-council/adelaide", name: "Adelaide", names: { es: "Adelaida", zh: "阿德莱德", hk: "阿德萊德", ko: "애들레이드" }, country: "AU", timezone: "Australia/Adelaide", price: 0.9, districts: [["City Centre", -34.927, 138.6005, 8], ["Glenelg", -34.98, 138.518, 3, 150]] },
  { key: "barcelona", slug: "espana/catalunya/barcelona", name: "Barcelona", names: { fr: "Barcelone", it: "Barcellona", tr: "Barselona", zh: "巴塞罗那", hk: "巴塞隆拿", ko: "바르셀로나" }, country: "ES", price: 1.15, districts: [["Eixample", 41.392, 2.165, 8, 500], ["Barri Gòtic", 41.3835, 2.1765, 5, 200], ["Gràcia", 41.403, 2.1565, 4], ["El Born", 41.3855, 2.182, 3, 150], ["Poblenou", 41.4015, 2.1945, 3, 300], ["Sants", 41.379, 2.1405, 3]] },
  { key: "sevilla", slug: "espana/andalucia/sevilla", name: "Sevilla", names: { en: "Seville", fr: "Séville", it: "Siviglia", pt: "Sevilha", zh: "塞维利亚", hk: "塞維利亞", ko: "세비야" }, country: "ES", price: 0.85, districts: [["Santa Cruz", 37.3855, -5.989, 5, 200], ["Centro", 37.392, -5.994, 5], ["Triana", 37.3835, -6.005, 2, 200]] },
  { key: "malaga", slug: "espana/andalucia/malaga", name: "Málaga", names: { en: "Malaga", fr: "Malaga", de: "Málaga", it: "Malaga", zh: "马拉加", hk: "馬拉加", ko: "말라가" }, country: "ES", price: 0.85, districts: [["Centro", 36.722, -4.4215, 6, 250], ["La Malagueta", 36.7205, -4.411, 2, 100], ["Teatinos", 36.718, -4.467, 2]] },
  { key: "valencia", slug: "espana/comunidad-valenciana/valencia", name: "Valencia", names: { fr: "Valence", it: "Valencia", zh: "瓦伦西亚", hk: "華倫西亞", ko: "발렌시아" }, country: "ES", price: 0.85, districts: [["Ciutat Vella", 39.4745, -0.376, 6], ["Ruzafa", 39.462, -0.373, 3], ["Ciutat de les Arts", 39.46, -0.352, 3, 250]] },
  { key: "milan", slug: "italia/lombardia/citta-metropolitana-di-milano/milano", name: "Milano", names: { en: "Milan", fr: "Milan", de: "Mailand", es: "Milán", nl: "Milaan", pt: "Milão", zh: "米兰", hk: "米蘭", ko: "밀라노" }, country: "IT", price: 1.15, districts: [["Duomo", 45.4645, 9.19, 6], ["Centrale", 45.4845, 9.203, 7], ["Brera", 45.473, 9.187, 4], ["Navigli", 45.452, 9.1765, 3], ["Porta Nuova", 45.481, 9.192, 3]] },
  { key: "bologna", slug: "italia/emilia-romagna/citta-metropolitana-di-bologna/bologna", name: "Bologna", names: { fr: "Bologne", es: "Bolonia", pt: "Bolonha", zh: "博洛尼亚", hk: "博洛尼亞", ko: "볼로냐" }, country: "IT", price: 0.9, districts: [["Centro storico", 44.494, 11.343, 6], ["Stazione", 44.505, 11.344, 3, 250]] },
  { key: "naples", slug: "italia/campania/citta-metropolitana-di-napoli/napoli", name: "Napoli", names: { en: "Naples", fr: "Naples", de: "Neapel", es: "Nápoles", nl: "Napels", pt: "Nápoles", tr: "Napoli", zh: "那不勒斯", hk: "拿坡里", ko: "나폴리" }, country: "IT", price: 0.8, districts: [["Centro storico", 40.85, 14.2565, 6, 350], ["Chiaia", 40.8355, 14.2405, 3, 150], ["Vomero", 40.845, 14.229, 3, 250]] },
  { key: "florence", slug: "italia/toscana/citta-metropolitana-di-firenze/firenze", name: "Firenze", names: { en: "Florence", fr: "Florence", de: "Florenz", es: "Florencia", nl: "Florence", pt: "Florença", tr: "Floransa", zh: "佛罗伦萨", hk: "佛羅倫斯", ko: "피렌체" }, country: "IT", price: 1.1, districts: [["Santa Maria Novella", 43.7745, 11.249, 6, 250], ["Duomo", 43.774, 11.257, 4, 250], ["Oltrarno", 43.765, 11.2465, 3, 200]] },
  { key: "frankfurt", slug: "deutschland/hessen/darmstadt/frankfurt-am-main", name: "Frankfurt am Main", names: { fr: "Francfort-sur-le-Main", es: "Fráncfort", it: "Francoforte", pt: "Frankfurt", zh: "法兰克福", hk: "法蘭克福", ko: "프랑크푸르트" }, country: "DE", price: 1, districts: [["Bahnhofsviertel", 50.1085, 8.668, 7, 250], ["Innenstadt", 50.1145, 8.6805, 5], ["Sachsenhausen", 50.1, 8.683, 3, 250], ["Flughafen", 50.0525, 8.572, 3, 150]] },
  { key: "munich", slug: "deutschland/bayern/oberbayern/munchen", name: "München", names: { en: "Munich", fr: "Munich", es: "Múnich", it: "Monaco di Baviera", nl: "München", pt: "Munique", tr: "Münih", zh: "慕尼黑", ko: "뮌헨" }, country: "DE", price: 1.2, districts: [["Altstadt", 48.1375, 11.575, 6], ["Hauptbahnhof", 48.139, 11.56, 6, 300], ["Schwabing", 48.163, 11.583, 4], ["Haidhausen", 48.13, 11.599, 3]] },
  { key: "cologne", slug: "deutschland/nordrhein-westfalen/koeln", name: "Köln", names: { en: "Cologne", fr: "Cologne", es: "Colonia", it: "Colonia", nl: "Keulen", pt: "Colônia", zh: "科隆", ko: "쾰른" }, country: "DE", price: 1, districts: [["Altstadt", 50.9375, 6.955, 6, 250], ["Belgisches Viertel", 50.937, 6.937, 4], ["Deutz", 50.938, 6.9755, 3, 200]] },
  { key: "hamburg", slug: "deutschland/hamburg/hamburg", name: "Hamburg", names: { fr: "Hambourg", es: "Hamburgo", it: "Amburgo", pt: "Hamburgo", zh: "汉堡", hk: "漢堡", ko: "함부르크" }, country: "DE", price: 1.05, districts: [["St. Georg", 53.555, 10.0125, 6, 250], ["Neustadt", 53.5525, 9.983, 5, 250], ["St. Pauli", 53.552, 9.963, 4, 250], ["Altona", 53.551, 9.935, 3, 250]] },
  { key: "los-angeles", slug: "united-states/california/los-angeles-county/los-angeles", name: "Los Angeles", names: { zh: "洛杉矶", hk: "洛杉磯", ko: "로스앤젤레스" }, country: "US", timezone: "America/Los_Angeles", price: 1.35, districts: [["Downtown", 34.0445, -118.2545, 6], ["Hollywood", 34.1, -118.3285, 5], ["West Hollywood", 34.0885, -118.372, 4], ["Santa Monica", 34.0175, -118.4905, 4, 250], ["LAX", 33.9455, -118.3765, 4, 250]] },
  { key: "miami", slug: "united-states/florida/miami-dade-county/miami", name: "Miami", names: { zh: "迈阿密", hk: "邁阿密", ko: "마이애미" }, country: "US", price: 1.3, districts: [["Brickell", 25.762, -80.195, 5, 200], ["Miami Beach", 25.786, -80.1335, 7, 150], ["Wynwood", 25.801, -80.199, 3], ["Airport", 25.8065, -80.278, 4, 250], ["Coral Gables", 25.75, -80.2585, 2]] },
  { key: "chicago", slug: "united-states/illinois/cook-county/chicago", name: "Chicago", names: { zh: "芝加哥", ko: "시카고" }, country: "US", timezone: "America/Chicago", price: 1.2, districts: [["The Loop", 41.8815, -87.63, 7, 300], ["River North", 41.892, -87.633, 5, 250], ["West Loop", 41.882, -87.65, 4], ["O'Hare", 41.98, -87.871, 3, 300]] },
  { key: "fort-lauderdale", slug: "united-states/florida/broward-county/fort-lauderdale", name: "Fort Lauderdale", names: { zh: "劳德代尔堡", hk: "羅德岱堡", ko: "포트로더데일" }, country: "US", price: 1.1, districts: [["Downtown", 26.122, -80.143, 4, 250], ["Beach", 26.124, -80.1055, 4, 100]] },
  { key: "manchester", slug: "united-kingdom/england/greater-manchester/manchester", name: "Manchester", names: { zh: "曼彻斯特", hk: "曼徹斯特", ko: "맨체스터" }, country: "GB", price: 0.95, districts: [["Northern Quarter", 53.4835, -2.235, 5, 300], ["Deansgate", 53.477, -2.25, 5, 300], ["Piccadilly", 53.478, -2.233, 4, 250], ["Airport", 53.3685, -2.283, 2, 250]] },
  { key: "birmingham", slug: "united-kingdom/england/west-midlands/birmingham", name: "Birmingham", names: { zh: "伯明翰", ko: "버밍엄" }, country: "GB", price: 0.9, districts: [["City Centre", 52.4795, -1.9, 7], ["Jewellery Quarter", 52.487, -1.912, 3], ["NEC", 52.453, -1.725, 2, 300]] },
  { key: "leeds", slug: "united-kingdom/leeds", name: "Leeds", names: { zh: "利兹", hk: "列斯", ko: "리즈" }, country: "GB", price: 0.85, districts: [["City Centre", 53.798, -1.545, 7]] },
  { key: "edinburgh", slug: "united-kingdom/scotland/edinburgh", name: "Edinburgh", names: { fr: "Édimbourg", es: "Edimburgo", it: "Edimburgo", pt: "Edimburgo", zh: "爱丁堡", hk: "愛丁堡", ko: "에든버러" }, country: "GB", price: 1.1, districts: [["Old Town", 55.949, -3.19, 5, 250], ["New Town", 55.954, -3.199, 5], ["Haymarket", 55.945, -3.218, 3, 250], ["Leith", 55.972, -3.173, 2, 200]] },
];

export interface District {
  name: string;
  lat: number;
  lon: number;
  hotels: number;
  reach: number;
  slug?: string;
}
export type City = Omit<CityRow, "districts"> & {
  districts: District[];
  lat: number;
  lon: number;
  hotels: number;
};

export const CITIES: City[] = CITY_ROWS.map((row) => {
  const districts = row.districts.map(([name, lat, lon, hotels, reach = 520, slug]): District => {
    return { name, lat, lon, hotels, reach, ...(slug && { slug }) };
  });
  const [centre] = districts;
  return {
    ...row,
    districts,
    lat: centre!.lat,
    lon: centre!.lon,
    hotels: districts.reduce((sum, district) => sum + district.hotels, 0),
  };
});

export const CITY_BY_KEY = new Map(CITIES.map((city) => [city.key, city]));

/** Rivers that run through districts full of hotels; nothing is built within a hundred metres of their middle. */
export const RIVERS: [lat: number, lon: number][][] = [
  // prettier-ignore
  [
    [48.8272, 2.3855], [48.8383, 2.3745], [48.8447, 2.3656], [48.8497, 2.3586], [48.853, 2.347], [48.857, 2.3415],
    [48.8583, 2.3375], [48.8602, 2.33], [48.8635, 2.3195], [48.8635, 2.3106], [48.8633, 2.3015], [48.8597, 2.2922],
    [48.8556, 2.2877], [48.8502, 2.28], [48.8466, 2.2755], [48.8392, 2.2688],
  ],
  // prettier-ignore
  [
    [51.4808, -0.1727], [51.4823, -0.1666], [51.4847, -0.15], [51.4875, -0.1268], [51.4943, -0.1233], [51.5009, -0.1219],
    [51.506, -0.12], [51.5085, -0.1168], [51.5097, -0.1041], [51.5088, -0.0942], [51.5079, -0.0877], [51.5055, -0.0754],
    [51.503, -0.056],
  ],
];
