import type { DaypassKind } from "../seed/hotels";
import type { RoomKind } from "../seed/rooms";
import type { Words } from "./say";

// prettier-ignore
export const ROOM_NAMES: Record<RoomKind, Words> = {
  classic: { en: "Classic Room", fr: "Chambre Classique", de: "Classic-Zimmer", es: "Habitación Clásica", it: "Camera Classic", nl: "Classic kamer", pt: "Quarto Clássico", tr: "Klasik Oda", zh: "经典客房", hk: "經典客房", ko: "클래식 룸" },
  superior: { en: "Superior Room", fr: "Chambre Supérieure", de: "Superior-Zimmer", es: "Habitación Superior", it: "Camera Superior", nl: "Superior kamer", pt: "Quarto Superior", tr: "Superior Oda", zh: "高级客房", hk: "高級客房", ko: "슈페리어 룸" },
  deluxe: { en: "Deluxe Room", fr: "Chambre Deluxe", de: "Deluxe-Zimmer", es: "Habitación Deluxe", it: "Camera Deluxe", nl: "Deluxe kamer", pt: "Quarto Deluxe", tr: "Deluxe Oda", zh: "豪华客房", hk: "豪華客房", ko: "디럭스 룸" },
  family: { en: "Family Room", fr: "Chambre Familiale", de: "Familienzimmer", es: "Habitación Familiar", it: "Camera Familiare", nl: "Familiekamer", pt: "Quarto Familiar", tr: "Aile Odası", zh: "家庭客房", hk: "家庭客房", ko: "패밀리 룸" },
  suite: { en: "Suite", fr: "Suite", de: "Suite", es: "Suite", it: "Suite", nl: "Suite", pt: "Suíte", tr: "Süit", zh: "套房", hk: "套房", ko: "스위트룸" },
};

// prettier-ignore
export const ROOM_DESCRIPTIONS: Record<RoomKind, Words> = {
  classic: {
    en: "A quiet room with everything for a nap, a shower or a few hours of work: a good bed, a desk and fast Wi-Fi.",
    fr: "Une chambre calme avec tout pour une sieste, une douche ou quelques heures de travail : un bon lit, un bureau et un Wi-Fi rapide.",
    de: "Ein ruhiges Zimmer mit allem für ein Nickerchen, eine Dusche oder ein paar Stunden Arbeit: ein gutes Bett, ein Schreibtisch und schnelles WLAN.",
    es: "Una habitación tranquila con todo para una siesta, una ducha o unas horas de trabajo: buena cama, escritorio y Wi-Fi rápido.",
    it: "Una camera tranquilla con tutto per un riposino, una doccia o qualche ora di lavoro: un buon letto, una scrivania e Wi-Fi veloce.",
    nl: "Een rustige kamer met alles voor een dutje, een douche of een paar uur werk: een goed bed, een bureau en snelle wifi.",
    pt: "Um quarto tranquilo com tudo para uma sesta, um duche ou algumas horas de trabalho: boa cama, secretária e Wi-Fi rápido.",
    tr: "Kısa bir uyku, duş ya da birkaç saatlik çalışma için her şeyin bulunduğu sessiz bir oda: rahat bir yatak, çalışma masası ve hızlı Wi-Fi.",
    zh: "安静的客房，适合小憩、淋浴或办公数小时：舒适的床、书桌和高速无线网络。",
    hk: "安靜的客房，適合小睡、淋浴或工作數小時：舒適的床、書桌和高速無線網絡。",
    ko: "낮잠, 샤워, 몇 시간의 업무에 필요한 모든 것을 갖춘 조용한 객실입니다. 편안한 침대, 책상, 빠른 와이파이를 제공합니다.",
  },
  superior: {
    en: "More room to breathe, a larger bed and soft light. The windows can be darkened completely.",
    fr: "Plus d'espace, un lit plus large et une lumière douce. Les fenêtres s'occultent entièrement.",
    de: "Mehr Platz zum Durchatmen, ein größeres Bett und sanftes Licht. Die Fenster lassen sich ganz verdunkeln.",
    es: "Más espacio, una cama más grande y luz suave. Las ventanas se oscurecen por completo.",
    it: "Più spazio, un letto più grande e luce soffusa. Le finestre si oscurano completamente.",
    nl: "Meer ruimte, een groter bed en zacht licht. De ramen kunnen helemaal worden verduisterd.",
    pt: "Mais espaço, uma cama maior e luz suave. As janelas escurecem por completo.",
    tr: "Daha geniş bir alan, daha büyük bir yatak ve yumuşak bir ışık. Pencereler tamamen karartılabilir.",
    zh: "空间更宽敞，床更大，灯光柔和。窗户可完全遮光。",
    hk: "空間更寬敞，床更大，燈光柔和。窗戶可完全遮光。",
    ko: "더 넓은 공간과 큰 침대, 부드러운 조명을 갖췄습니다. 창문은 완전히 암막 처리됩니다.",
  },
  deluxe: {
    en: "A wide bed, an armchair by the window and a bathroom to linger in. Bathrobes and slippers are waiting.",
    fr: "Un grand lit, un fauteuil près de la fenêtre et une salle de bains où l'on s'attarde. Peignoirs et chaussons vous attendent.",
    de: "Ein breites Bett, ein Sessel am Fenster und ein Bad zum Verweilen. Bademäntel und Hausschuhe liegen bereit.",
    es: "Cama ancha, un sillón junto a la ventana y un baño para tomarse su tiempo. Albornoces y zapatillas le esperan.",
    it: "Un letto ampio, una poltrona accanto alla finestra e un bagno in cui indugiare. Accappatoi e pantofole vi aspettano.",
    nl: "Een breed bed, een fauteuil bij het raam en een badkamer om in te blijven. Badjassen en slippers liggen klaar.",
    pt: "Cama larga, uma poltrona junto à janela e uma casa de banho para demorar. Roupões e chinelos à sua espera.",
    tr: "Geniş bir yatak, pencere kenarında bir koltuk ve uzun uzun kalınacak bir banyo. Bornozlar ve terlikler sizi bekliyor.",
    zh: "宽大的床、窗边的扶手椅和令人流连的浴室。浴袍和拖鞋已为您备好。",
    hk: "寬大的床、窗邊的扶手椅和令人流連的浴室。浴袍和拖鞋已為您備妥。",
    ko: "넓은 침대, 창가의 안락의자, 오래 머물고 싶은 욕실이 있습니다. 가운과 슬리퍼가 준비되어 있습니다.",
  },
  family: {
    en: "Two large beds and space to play: made for a rest between two trains or an afternoon with the children.",
    fr: "Deux grands lits et de la place pour jouer : idéale entre deux trains ou pour un après-midi avec les enfants.",
    de: "Zwei große Betten und Platz zum Spielen: ideal zwischen zwei Zügen oder für einen Nachmittag mit den Kindern.",
    es: "Dos camas grandes y espacio para jugar: ideal entre dos trenes o para una tarde con los niños.",
    it: "Due letti grandi e spazio per giocare: perfetta tra due treni o per un pomeriggio con i bambini.",
    nl: "Twee grote bedden en ruimte om te spelen: fijn tussen twee treinen of voor een middag met de kinderen.",
    pt: "Duas camas grandes e espaço para brincar: ideal entre dois comboios ou para uma tarde com as crianças.",
    tr: "İki büyük yatak ve oyun alanı: iki tren arasında dinlenmek ya da çocuklarla bir öğleden sonra için.",
    zh: "两张大床和玩耍的空间，适合转车途中休息，或与孩子共度午后。",
    hk: "兩張大床和玩耍的空間，適合轉車途中休息，或與孩子共度午後。",
    ko: "큰 침대 두 개와 놀이 공간이 있어 환승 중 휴식이나 아이들과 보내는 오후에 알맞습니다.",
  },
  suite: {
    en: "A bedroom and a sitting room of your own, with the best view of the house.",
    fr: "Une chambre et un salon rien que pour vous, avec la plus belle vue de la maison.",
    de: "Ein Schlafzimmer und ein eigener Salon mit der schönsten Aussicht des Hauses.",
    es: "Dormitorio y salón propios, con las mejores vistas de la casa.",
    it: "Una camera e un salotto tutti per voi, con la vista più bella della casa.",
    nl: "Een slaapkamer en een eigen zitkamer met het mooiste uitzicht van het huis.",
    pt: "Quarto e sala só para si, com a melhor vista da casa.",
    tr: "Size özel bir yatak odası ve oturma odası, evin en güzel manzarasıyla.",
    zh: "独享卧室与客厅，坐拥全酒店最佳景观。",
    hk: "獨享睡房與客廳，坐擁全酒店最佳景觀。",
    ko: "호텔에서 가장 좋은 전망을 갖춘 침실과 거실을 단독으로 이용합니다.",
  },
};

// prettier-ignore
export const DAYPASS_NAMES: Record<DaypassKind, Words> = {
  daypool: { en: "Pool day pass", fr: "Accès piscine à la journée", de: "Tageskarte Pool", es: "Pase de día a la piscina", it: "Ingresso giornaliero in piscina", nl: "Dagpas zwembad", pt: "Passe diário piscina", tr: "Günlük havuz girişi", zh: "泳池日间通票", hk: "泳池日間通票", ko: "수영장 데이패스" },
  spapass: { en: "Spa day pass", fr: "Accès spa à la journée", de: "Tageskarte Spa", es: "Pase de día al spa", it: "Ingresso giornaliero alla spa", nl: "Dagpas spa", pt: "Passe diário spa", tr: "Günlük spa girişi", zh: "水疗日间通票", hk: "水療日間通票", ko: "스파 데이패스" },
  cabana: { en: "Poolside cabana", fr: "Cabana au bord de la piscine", de: "Cabana am Pool", es: "Cabaña junto a la piscina", it: "Cabana a bordo piscina", nl: "Cabana aan het zwembad", pt: "Cabana junto à piscina", tr: "Havuz kenarında cabana", zh: "池畔小屋", hk: "池畔小屋", ko: "수영장 카바나" },
  sunbed: { en: "Daybed for two", fr: "Lit de jour pour deux", de: "Liegebett für zwei", es: "Cama balinesa para dos", it: "Lettino per due", nl: "Ligbed voor twee", pt: "Cama de dia para dois", tr: "İki kişilik gün yatağı", zh: "双人日光床", hk: "雙人日光床", ko: "2인용 데이베드" },
};

// prettier-ignore
export const DAYPASS_DESCRIPTIONS: Record<DaypassKind, Words> = {
  daypool: { en: "<p>Swim, read, doze: the pool and its loungers are yours for the day. Towels included.</p>", fr: "<p>Nager, lire, somnoler : la piscine et ses transats sont à vous pour la journée. Serviettes comprises.</p>", de: "<p>Schwimmen, lesen, dösen: Pool und Liegen gehören Ihnen für den Tag. Handtücher inklusive.</p>", es: "<p>Nadar, leer, dormitar: la piscina y sus tumbonas son suyas todo el día. Toallas incluidas.</p>", it: "<p>Nuotare, leggere, sonnecchiare: piscina e lettini per tutta la giornata. Asciugamani inclusi.</p>", nl: "<p>Zwemmen, lezen, doezelen: zwembad en ligbedden voor de hele dag. Handdoeken inbegrepen.</p>" },
  spapass: { en: "<p>Sauna, steam room and a quiet lounge with herbal tea. Bathrobe and towel included.</p>", fr: "<p>Sauna, hammam et salon de repos avec tisanes. Peignoir et serviette compris.</p>", de: "<p>Sauna, Dampfbad und Ruheraum mit Kräutertee. Bademantel und Handtuch inklusive.</p>", es: "<p>Sauna, baño de vapor y sala de descanso con infusiones. Albornoz y toalla incluidos.</p>", it: "<p>Sauna, bagno turco e sala relax con tisane. Accappatoio e asciugamano inclusi.</p>", nl: "<p>Sauna, stoombad en rustruimte met kruidenthee. Badjas en handdoek inbegrepen.</p>" },
  cabana: { en: "<p>Your own shaded cabana with a fruit platter and water, a few steps from the pool.</p>", fr: "<p>Votre cabana ombragée avec corbeille de fruits et eau, à quelques pas de la piscine.</p>", de: "<p>Ihre schattige Cabana mit Obstplatte und Wasser, wenige Schritte vom Pool.</p>", es: "<p>Su cabaña a la sombra con fruta y agua, a pocos pasos de la piscina.</p>", it: "<p>La vostra cabana all'ombra con frutta e acqua, a pochi passi dalla piscina.</p>", nl: "<p>Uw eigen cabana in de schaduw met fruit en water, vlak bij het zwembad.</p>" },
  sunbed: { en: "<p>A wide daybed in the sun for two, with pool access and towels.</p>", fr: "<p>Un grand lit de jour au soleil pour deux, avec accès à la piscine et serviettes.</p>", de: "<p>Ein breites Liegebett in der Sonne für zwei, mit Poolzugang und Handtüchern.</p>", es: "<p>Una amplia cama al sol para dos, con acceso a la piscina y toallas.</p>", it: "<p>Un ampio lettino al sole per due, con accesso alla piscina e asciugamani.</p>", nl: "<p>Een breed ligbed in de zon voor twee, met toegang tot het zwembad en handdoeken.</p>" },
};
