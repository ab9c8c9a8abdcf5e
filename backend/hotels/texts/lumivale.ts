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
  /** Ids of hotel equipment; only a hotel with one of them can offer it. */
  needs?: number[];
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
  {
    themes: [2, 4], includes: [17, 31], scene: "rooftop-pool", slot: ["12:00", "18:00"], price: 2.2, needs: [2982],
    name: { en: "Swimming Above the City", fr: "Nager au-dessus de la ville", de: "Schwimmen über der Stadt", es: "Nadar sobre la ciudad", it: "Nuotare sopra la città", nl: "Zwemmen boven de stad", pt: "Nadar acima da cidade", tr: "Şehrin Üstünde Yüzmek", zh: "在城市上空游泳", hk: "在城市上空暢泳", ko: "도시 위의 수영" },
    programme: { en: "<p>Lunch on the roof, then the pool, with the whole city at your feet. Your room is two floors below.</p>", fr: "<p>Un déjeuner sur le toit, puis la piscine, toute la ville à vos pieds. Votre chambre est deux étages plus bas.</p>", de: "<p>Mittagessen auf dem Dach, danach der Pool, die ganze Stadt zu Ihren Füßen. Ihr Zimmer liegt zwei Stockwerke tiefer.</p>", es: "<p>Almuerzo en la azotea y después la piscina, con toda la ciudad a sus pies. Su habitación está dos plantas más abajo.</p>" },
  },
  {
    themes: [3, 5], includes: [11, 8], scene: "rooftop", slot: ["14:00", "21:00"], price: 2, needs: [2981, 18],
    name: { en: "The Golden Hour", fr: "L'heure dorée", de: "Die goldene Stunde", es: "La hora dorada", it: "L'ora d'oro", nl: "Het gouden uur", pt: "A hora dourada", tr: "Altın Saat", zh: "黄金时刻", hk: "黃金時刻", ko: "골든 아워" },
    programme: { en: "<p>Rest first. When the light turns, two glasses are waiting on the terrace, and a table from which the sun can be seen to the end.</p>", fr: "<p>D'abord, le repos. Quand la lumière change, deux coupes vous attendent en terrasse, à la table d'où l'on voit le soleil jusqu'au bout.</p>", de: "<p>Erst ausruhen. Wenn das Licht sich ändert, stehen auf der Terrasse zwei Gläser bereit, an dem Tisch, von dem man die Sonne bis zuletzt sieht.</p>", es: "<p>Primero, descansar. Cuando cambia la luz, dos copas esperan en la terraza, en la mesa desde la que se ve el sol hasta el final.</p>" },
  },
  {
    themes: [2, 3], includes: [71, 15], scene: "garden", slot: ["13:00", "18:00"], price: 1.9, needs: [19],
    name: { en: "Tea in the Garden", fr: "Le thé au jardin", de: "Tee im Garten", es: "Té en el jardín", it: "Tè in giardino", nl: "Thee in de tuin", pt: "Chá no jardim", tr: "Bahçede Çay", zh: "花园茶会", hk: "花園茶會", ko: "정원에서의 티타임" },
    programme: { en: "<p>Scones, sandwiches without crusts and a pot that is never empty, under the trees or, should it rain, at the window of your room.</p>", fr: "<p>Des scones, des sandwichs sans croûte et une théière jamais vide, sous les arbres ou, s'il pleut, à la fenêtre de votre chambre.</p>", de: "<p>Scones, Sandwiches ohne Rinde und eine Kanne, die nie leer wird, unter den Bäumen oder, wenn es regnet, am Fenster Ihres Zimmers.</p>", es: "<p>Scones, sándwiches sin corteza y una tetera que nunca se vacía, bajo los árboles o, si llueve, junto a la ventana de su habitación.</p>" },
  },
  {
    themes: [5], includes: [12, 8], scene: "bar", slot: ["14:00", "20:00"], price: 1.8, needs: [15],
    name: { en: "The Bartender's Lesson", fr: "La leçon du barman", de: "Die Lehrstunde an der Bar", es: "La lección del barman", it: "La lezione del barman", nl: "De les van de barman", pt: "A lição do barman", tr: "Barmenin Dersi", zh: "调酒师的一课", hk: "調酒師的一課", ko: "바텐더의 수업" },
    programme: { en: "<p>Learn three cocktails behind the bar and drink them in front of it. Nobody has to drive: your room is upstairs.</p>", fr: "<p>Apprenez trois cocktails derrière le bar, puis goûtez-les devant. Personne ne doit conduire : votre chambre est à l'étage.</p>", de: "<p>Lernen Sie hinter der Bar drei Cocktails und trinken Sie sie davor. Niemand muss fahren: Ihr Zimmer ist oben.</p>", es: "<p>Aprenda tres cócteles detrás de la barra y tómelos delante. Nadie tiene que conducir: su habitación está arriba.</p>" },
  },
  {
    themes: [1, 4], includes: [17, 13], scene: "cabana", slot: ["10:00", "18:00"], price: 2, needs: [33, 34],
    name: { en: "Nothing to Do by the Pool", fr: "Rien à faire au bord de l'eau", de: "Nichtstun am Pool", es: "Nada que hacer en la piscina", it: "Dolce far niente in piscina", nl: "Nietsdoen bij het zwembad", pt: "Nada para fazer na piscina", tr: "Havuz Başında Tembellik", zh: "池畔慵懒时光", hk: "池畔慵懶時光", ko: "수영장 옆의 게으른 하루" },
    programme: { en: "<p>A daybed with your name on it, cold drinks, and a room for the hour when the sun is too much.</p>", fr: "<p>Un lit de piscine à votre nom, des boissons fraîches et une chambre pour l'heure où le soleil est de trop.</p>", de: "<p>Eine Liege mit Ihrem Namen, kalte Getränke und ein Zimmer für die Stunde, in der es zu heiß wird.</p>", es: "<p>Una cama balinesa a su nombre, bebidas frías y una habitación para la hora en que el sol aprieta.</p>" },
  },
  {
    themes: [1], includes: [50, 32], scene: "gym", slot: ["08:00", "14:00"], price: 1.7, needs: [38],
    name: { en: "The Slow Morning", fr: "La matinée sans hâte", de: "Der langsame Morgen", es: "La mañana sin prisa", it: "La mattina lenta", nl: "De trage ochtend", pt: "A manhã sem pressa", tr: "Yavaş Bir Sabah", zh: "慢享清晨", hk: "慢享清晨", ko: "느린 아침" },
    programme: { en: "<p>Yoga at nine, breakfast at ten, back to bed at eleven.</p>", fr: "<p>Yoga à neuf heures, petit-déjeuner à dix, de nouveau au lit à onze.</p>", de: "<p>Yoga um neun, Frühstück um zehn, um elf wieder ins Bett.</p>", es: "<p>Yoga a las nueve, desayuno a las diez y a las once, de vuelta a la cama.</p>" },
  },
];
