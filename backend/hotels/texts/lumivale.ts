import type { Words } from "./say";

// prettier-ignore
export const LUMIVALE_THEMES: { id: number; name: string; text: Words }[] = [
  { id: 1, name: "wellness", text: { en: "Wellness", fr: "Bien-être", de: "Wellness", es: "Bienestar", it: "Benessere", nl: "Wellness", pt: "Bem-estar", tr: "Sağlık ve spa", zh: "康体养生", hk: "康體養生", ko: "웰니스" } },
  { id: 2, name: "gourmet", text: { en: "Gourmet", fr: "Gourmand", de: "Genuss", es: "Gastronomía", it: "Gusto", nl: "Culinair", pt: "Gastronomia", tr: "Gurme", zh: "美食", hk: "美食", ko: "미식" } },
  { id: 3, name: "romantic", text: { en: "Romantic", fr: "Romantique", de: "Romantik", es: "Romántico", it: "Romantico", nl: "Romantisch", pt: "Romântico", tr: "Romantik", zh: "浪漫", hk: "浪漫", ko: "로맨틱" } },
  { id: 4, name: "pool", text: { en: "Pool", fr: "Piscine", de: "Pool", es: "Piscina", it: "Piscina", nl: "Zwembad", pt: "Piscina", tr: "Havuz", zh: "泳池", hk: "泳池", ko: "수영장" } },
  { id: 5, name: "cocktails", text: { en: "Cocktails", fr: "Cocktails", de: "Cocktails", es: "Cócteles", it: "Cocktail", nl: "Cocktails", pt: "Cocktails", tr: "Kokteyl", zh: "鸡尾酒", hk: "雞尾酒", ko: "칵테일" } },
];

interface Experience {
  themes: number[];
  name: Words;
  /** What the package holds, by add-on category. */
  includes: number[];
  programme: Words;
  scene: string;
  slot: [start: string, end: string];
  /** Against the hotel's simplest stay. */
  price: number;
}

// prettier-ignore
export const EXPERIENCES: Experience[] = [
  {
    themes: [1, 4], includes: [18, 71], scene: "spa", slot: ["11:00", "18:00"], price: 2.3,
    name: { en: "The Floating Afternoon", fr: "L'après-midi suspendu", de: "Der schwebende Nachmittag", es: "La tarde suspendida", it: "Il pomeriggio sospeso", nl: "De zwevende middag", pt: "A tarde suspensa", tr: "Askıda Bir Öğleden Sonra", zh: "漂浮的午后", hk: "漂浮的午後", ko: "떠 있는 오후" },
    programme: { en: "<p>Arrive at eleven, leave your phone in the room and take the lift to the spa. After the steam room, afternoon tea is served in the winter garden.</p>", fr: "<p>Arrivez à onze heures, laissez votre téléphone dans la chambre et descendez au spa. Après le hammam, le thé est servi au jardin d'hiver.</p>", de: "<p>Kommen Sie um elf, lassen Sie das Telefon im Zimmer und fahren Sie ins Spa. Nach dem Dampfbad wird im Wintergarten Tee serviert.</p>", es: "<p>Llegue a las once, deje el teléfono en la habitación y baje al spa. Tras el baño de vapor se sirve el té en el invernadero.</p>" },
  },
  {
    themes: [3, 5], includes: [11, 14], scene: "suite", slot: ["13:00", "20:00"], price: 2.6,
    name: { en: "Seven Hours for Two", fr: "Sept heures à deux", de: "Sieben Stunden zu zweit", es: "Siete horas para dos", it: "Sette ore in due", nl: "Zeven uur samen", pt: "Sete horas a dois", tr: "İki Kişilik Yedi Saat", zh: "二人七小时", hk: "二人七小時", ko: "둘만의 일곱 시간" },
    programme: { en: "<p>A suite, a bottle of champagne on ice and nobody who asks what time it is.</p>", fr: "<p>Une suite, une bouteille de champagne au frais et personne pour demander l'heure.</p>", de: "<p>Eine Suite, eine Flasche Champagner auf Eis und niemand, der nach der Uhrzeit fragt.</p>", es: "<p>Una suite, una botella de champán en hielo y nadie que pregunte la hora.</p>" },
  },
  {
    themes: [2], includes: [31, 12], scene: "restaurant", slot: ["11:00", "17:00"], price: 2.1,
    name: { en: "The Long Lunch", fr: "Le déjeuner qui dure", de: "Das lange Mittagessen", es: "La sobremesa larga", it: "Il lungo pranzo", nl: "De lange lunch", pt: "O almoço demorado", tr: "Uzun Öğle Yemeği", zh: "悠长午餐", hk: "悠長午餐", ko: "느긋한 점심" },
    programme: { en: "<p>Three courses at the chef's table, a glass of wine with each, then a nap upstairs. There is no better order of things.</p>", fr: "<p>Trois plats à la table du chef, un verre de vin avec chacun, puis une sieste à l'étage. Il n'y a pas de meilleur ordre.</p>", de: "<p>Drei Gänge am Tisch des Küchenchefs, zu jedem ein Glas Wein, danach ein Nickerchen. Eine bessere Reihenfolge gibt es nicht.</p>", es: "<p>Tres platos en la mesa del chef, una copa de vino con cada uno y después la siesta. No hay mejor orden.</p>" },
  },
  {
    themes: [1, 2], includes: [38, 32], scene: "breakfast", slot: ["09:00", "15:00"], price: 2.4,
    name: { en: "Late Breakfast and a Massage", fr: "Petit-déjeuner tardif et massage", de: "Spätes Frühstück und Massage", es: "Desayuno tardío y masaje", it: "Colazione tardiva e massaggio", nl: "Laat ontbijt en massage", pt: "Pequeno-almoço tardio e massagem", tr: "Geç Kahvaltı ve Masaj", zh: "迟到的早餐与按摩", hk: "遲來的早餐與按摩", ko: "늦은 아침과 마사지" },
    programme: { en: "<p>Breakfast in bed until noon, then fifty minutes of massage. The room stays yours until three.</p>", fr: "<p>Petit-déjeuner au lit jusqu'à midi, puis cinquante minutes de massage. La chambre reste à vous jusqu'à quinze heures.</p>", de: "<p>Frühstück im Bett bis zwölf, dann fünfzig Minuten Massage. Das Zimmer gehört Ihnen bis drei.</p>", es: "<p>Desayuno en la cama hasta las doce y cincuenta minutos de masaje. La habitación es suya hasta las tres.</p>" },
  },
];
