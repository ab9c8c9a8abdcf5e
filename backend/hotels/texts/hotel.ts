import type { Words } from "./say";

/** Openings of a hotel's description; one is chosen for each hotel. */
// prettier-ignore
export const OPENINGS: Words[] = [
  {
    en: "{name} stands in the heart of {district}, a short walk from everything that {city} is loved for.",
    fr: "{name} se trouve au cœur du quartier {district}, à deux pas de tout ce qui fait aimer {city}.",
    de: "{name} liegt mitten in {district}, nur wenige Schritte von allem, wofür man {city} liebt.",
    es: "{name} está en el corazón de {district}, a un paseo de todo lo que hace querer {city}.",
    it: "{name} si trova nel cuore di {district}, a pochi passi da tutto ciò che fa amare {city}.",
    nl: "{name} ligt in het hart van {district}, op loopafstand van alles waar {city} om geliefd is.",
    pt: "{name} fica no coração de {district}, a poucos passos de tudo o que faz gostar de {city}.",
    tr: "{name}, {district} semtinin kalbinde, {city} şehrini sevdiren her şeye yürüme mesafesindedir.",
    zh: "{name}位于{city}的{district}中心，步行即可到达这座城市最受喜爱的地方。",
    hk: "{name}位於{city}的{district}中心，步行即可到達這座城市最受喜愛的地方。",
    ko: "{name}은(는) {city} {district} 중심에 있어 이 도시의 명소를 걸어서 즐길 수 있습니다.",
  },
  {
    en: "Behind the old façade of {name} in {district} you find calm rooms, warm wood and people who know your name.",
    fr: "Derrière la façade ancienne de {name}, quartier {district}, vous trouverez des chambres calmes, du bois chaleureux et un accueil attentif.",
    de: "Hinter der alten Fassade von {name} in {district} finden Sie ruhige Zimmer, warmes Holz und Menschen, die Ihren Namen kennen.",
    es: "Tras la antigua fachada de {name}, en {district}, hay habitaciones tranquilas, madera cálida y gente que le llama por su nombre.",
    it: "Dietro l'antica facciata di {name}, a {district}, vi aspettano camere tranquille, legno caldo e un'accoglienza attenta.",
    nl: "Achter de oude gevel van {name} in {district} vindt u rustige kamers, warm hout en mensen die uw naam kennen.",
    pt: "Por detrás da antiga fachada de {name}, em {district}, há quartos calmos, madeira quente e quem o trate pelo nome.",
    tr: "{district} semtindeki {name} otelinin eski cephesinin ardında sakin odalar, sıcak ahşap ve sizi adınızla karşılayan insanlar var.",
    zh: "在{district}{name}的古老外墙之后，是安静的客房、温暖的木质装潢和亲切的服务。",
    hk: "在{district}{name}的古老外牆之後，是安靜的客房、溫暖的木質裝潢和親切的服務。",
    ko: "{district}에 있는 {name}의 오래된 외벽 뒤에는 조용한 객실과 따뜻한 목재, 세심한 환대가 기다립니다.",
  },
  {
    en: "Between two trains, two meetings or two ideas: {name} in {district} lends you a room for exactly as long as you need it.",
    fr: "Entre deux trains, deux réunions ou deux idées : {name}, quartier {district}, vous prête une chambre juste le temps qu'il faut.",
    de: "Zwischen zwei Zügen, zwei Terminen oder zwei Ideen: {name} in {district} leiht Ihnen ein Zimmer genau so lange, wie Sie es brauchen.",
    es: "Entre dos trenes, dos reuniones o dos ideas: {name}, en {district}, le presta una habitación justo el tiempo que necesita.",
    it: "Tra due treni, due riunioni o due idee: {name}, a {district}, vi presta una camera per il tempo che vi serve.",
    nl: "Tussen twee treinen, twee afspraken of twee ideeën: {name} in {district} leent u een kamer, precies zo lang als u wilt.",
    pt: "Entre dois comboios, duas reuniões ou duas ideias: {name}, em {district}, empresta-lhe um quarto pelo tempo de que precisa.",
    tr: "İki tren, iki toplantı ya da iki fikir arasında: {district} semtindeki {name} size tam ihtiyacınız kadar bir oda verir.",
    zh: "无论是转车、会议间隙还是片刻灵感，{district}的{name}都为您提供一间恰到好处的日间客房。",
    hk: "無論是轉車、會議間隙還是片刻靈感，{district}的{name}都為您提供一間恰到好處的日間客房。",
    ko: "환승 사이, 회의 사이, 생각과 생각 사이. {district}의 {name}에서 필요한 만큼만 객실을 이용하세요.",
  },
];

// prettier-ignore
export const CLOSINGS: Words[] = [
  {
    en: "Come for a nap, a bath or a few hours of quiet work. Reception is open day and night.",
    fr: "Venez pour une sieste, un bain ou quelques heures de travail au calme. La réception est ouverte jour et nuit.",
    de: "Kommen Sie für ein Nickerchen, ein Bad oder ein paar Stunden ruhige Arbeit. Die Rezeption ist Tag und Nacht besetzt.",
    es: "Venga a dormir la siesta, a darse un baño o a trabajar tranquilo unas horas. La recepción abre día y noche.",
    it: "Venite per un riposino, un bagno o qualche ora di lavoro tranquillo. La reception è aperta giorno e notte.",
    nl: "Kom voor een dutje, een bad of een paar uur rustig werken. De receptie is dag en nacht open.",
    pt: "Venha para uma sesta, um banho ou umas horas de trabalho sossegado. A receção está aberta dia e noite.",
    tr: "Kısa bir uyku, bir banyo ya da birkaç saat sakin çalışma için gelin. Resepsiyon gece gündüz açıktır.",
    zh: "欢迎前来小憩、泡澡或安静办公。前台全天候服务。",
    hk: "歡迎前來小睡、泡浴或安靜工作。接待處全日服務。",
    ko: "낮잠, 목욕, 조용한 업무를 위해 들러 주세요. 프런트는 24시간 운영됩니다.",
  },
  {
    en: "Coffee is on the house, and the courtyard is the quietest spot of the neighbourhood.",
    fr: "Le café est offert, et la cour est l'endroit le plus calme du quartier.",
    de: "Der Kaffee geht aufs Haus, und der Innenhof ist der ruhigste Ort des Viertels.",
    es: "El café es cortesía de la casa y el patio es el rincón más tranquilo del barrio.",
    it: "Il caffè lo offre la casa e il cortile è l'angolo più tranquillo del quartiere.",
    nl: "De koffie is van het huis en de binnenplaats is de stilste plek van de buurt.",
    pt: "O café é oferta da casa e o pátio é o recanto mais sossegado do bairro.",
    tr: "Kahve bizden; avlu ise semtin en sessiz köşesi.",
    zh: "咖啡免费供应，庭院是附近最安静的角落。",
    hk: "咖啡免費供應，庭院是附近最安靜的角落。",
    ko: "커피는 무료이며, 안뜰은 동네에서 가장 조용한 곳입니다.",
  },
];

// prettier-ignore
export const DIRECTIONS: Words = {
  en: "{minutes} minutes on foot from the nearest station of {district}.",
  fr: "À {minutes} minutes à pied de la station la plus proche, quartier {district}.",
  de: "{minutes} Minuten zu Fuß von der nächsten Station in {district}.",
  es: "A {minutes} minutos a pie de la estación más cercana de {district}.",
  it: "A {minutes} minuti a piedi dalla stazione più vicina di {district}.",
  nl: "{minutes} minuten lopen van het dichtstbijzijnde station in {district}.",
  pt: "A {minutes} minutos a pé da estação mais próxima de {district}.",
  tr: "{district} semtindeki en yakın istasyona yürüyerek {minutes} dakika.",
  zh: "距离{district}最近的车站步行{minutes}分钟。",
  hk: "距離{district}最近的車站步行{minutes}分鐘。",
  ko: "{district}에서 가장 가까운 역까지 도보 {minutes}분.",
};

// prettier-ignore
export const CONDITIONS: Words[] = [
  { en: "<p>Please show your booking reference at reception. Rooms are handed over in the booked time slot only.</p>", fr: "<p>Merci de présenter votre référence de réservation à la réception. La chambre est disponible uniquement pendant le créneau réservé.</p>", de: "<p>Bitte zeigen Sie Ihre Buchungsnummer an der Rezeption. Das Zimmer steht nur im gebuchten Zeitfenster bereit.</p>", es: "<p>Muestre su referencia de reserva en recepción. La habitación está disponible solo en la franja reservada.</p>", it: "<p>Mostrate il numero di prenotazione alla reception. La camera è disponibile solo nella fascia oraria prenotata.</p>", nl: "<p>Toon uw boekingsnummer bij de receptie. De kamer is alleen tijdens het geboekte tijdvak beschikbaar.</p>" },
  { en: "<p>The entrance is in the courtyard. Luggage can be left before and after the stay, free of charge.</p>", fr: "<p>L'entrée se trouve dans la cour. Les bagages peuvent être déposés gratuitement avant et après le séjour.</p>", de: "<p>Der Eingang liegt im Innenhof. Gepäck kann vor und nach dem Aufenthalt kostenlos abgestellt werden.</p>", es: "<p>La entrada está en el patio. Puede dejar el equipaje gratis antes y después de la estancia.</p>", it: "<p>L'ingresso è nel cortile. I bagagli si possono lasciare gratis prima e dopo il soggiorno.</p>", nl: "<p>De ingang is op de binnenplaats. Bagage kan gratis worden achtergelaten voor en na het verblijf.</p>" },
];

interface Highlight {
  icon: string;
  segment: "leisure" | "default";
  text: Words;
}

/** What the brand likes about a hotel, by the equipment that it follows from; 0 fits every hotel. */
// prettier-ignore
export const HIGHLIGHTS: Record<number, Highlight> = {
  34: { icon: "pool", segment: "leisure", text: { en: "A swim, whatever the weather", fr: "Nager, quel que soit le temps", de: "Schwimmen bei jedem Wetter", es: "Nadar, haga el tiempo que haga", it: "Nuotare con ogni tempo", nl: "Zwemmen, weer of geen weer", pt: "Nadar, faça sol ou chuva", tr: "Her havada yüzme keyfi", zh: "风雨无阻，畅游一番", hk: "風雨無阻，暢泳一番", ko: "날씨와 상관없는 수영" } },
  33: { icon: "pool", segment: "leisure", text: { en: "The pool under the open sky", fr: "La piscine à ciel ouvert", de: "Der Pool unter freiem Himmel", es: "La piscina al aire libre", it: "La piscina a cielo aperto", nl: "Het zwembad in de open lucht", pt: "A piscina ao ar livre", tr: "Açık havada havuz", zh: "露天泳池", hk: "露天泳池", ko: "하늘 아래 야외 수영장" } },
  2982: { icon: "pool", segment: "leisure", text: { en: "A pool above the roofs", fr: "Une piscine au-dessus des toits", de: "Ein Pool über den Dächern", es: "Una piscina sobre los tejados", it: "Una piscina sopra i tetti", nl: "Een zwembad boven de daken", pt: "Uma piscina sobre os telhados", tr: "Çatıların üstünde bir havuz", zh: "屋顶之上的泳池", hk: "屋頂之上的泳池", ko: "지붕 위의 수영장" } },
  35: { icon: "spa", segment: "leisure", text: { en: "A spa to lose track of time", fr: "Un spa où l'on oublie l'heure", de: "Ein Spa, um die Zeit zu vergessen", es: "Un spa para olvidar el reloj", it: "Una spa per dimenticare l'orologio", nl: "Een spa om de tijd te vergeten", pt: "Um spa para esquecer o relógio", tr: "Zamanı unutturan bir spa", zh: "令人忘却时间的水疗中心", hk: "令人忘卻時間的水療中心", ko: "시간을 잊게 하는 스파" } },
  2981: { icon: "rooftop", segment: "leisure", text: { en: "The sunset from the rooftop bar", fr: "Le coucher du soleil depuis le bar du toit", de: "Der Sonnenuntergang von der Dachbar", es: "La puesta de sol desde el bar de la azotea", it: "Il tramonto dal rooftop bar", nl: "De zonsondergang vanaf de dakbar", pt: "O pôr do sol no bar do terraço", tr: "Çatı barından gün batımı", zh: "在屋顶酒吧欣赏日落", hk: "在天台酒吧欣賞日落", ko: "루프톱 바에서 보는 노을" } },
  2992: { icon: "breakfast", segment: "default", text: { en: "Fresh bread from the bakery next door", fr: "Le pain frais du boulanger d'à côté", de: "Frisches Brot vom Bäcker nebenan", es: "Pan recién hecho de la panadería de al lado", it: "Il pane fresco del fornaio accanto", nl: "Vers brood van de bakker hiernaast", pt: "Pão fresco da padaria do lado", tr: "Yandaki fırından taze ekmek", zh: "隔壁面包店的新鲜面包", hk: "隔壁麵包店的新鮮麵包", ko: "옆집 빵집의 갓 구운 빵" } },
  0: { icon: "location", segment: "default", text: { en: "Everything is a short walk away", fr: "Tout est à deux pas", de: "Alles ist zu Fuß erreichbar", es: "Todo queda a un paso", it: "Tutto a pochi passi", nl: "Alles op loopafstand", pt: "Tudo a poucos passos", tr: "Her şey yürüme mesafesinde", zh: "步行即可到达各处", hk: "步行即可到達各處", ko: "모든 곳이 걸어서 가까운 거리" } },
};
