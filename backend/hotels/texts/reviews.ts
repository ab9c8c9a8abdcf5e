/** Guests write in their own languages; reviews are never translated. */
type Mood = "delighted" | "pleased" | "disappointed";

// prettier-ignore
export const COMMENTS: Record<string, Record<Mood, string[]>> = {
  en: {
    delighted: [
      "Landed at six in the morning, slept until noon, showered and felt human again. Perfect.",
      "I had three hours between two meetings. Quiet room, fast Wi-Fi, good coffee. I'll be back.",
      "The room was ready ten minutes early and the staff could not have been kinder.",
      "We treated ourselves to an afternoon without the children. The bath alone was worth it.",
      "Spotless, silent, and blackout curtains that really black out.",
      "Best way to spend a long layover. The bed is heaven.",
      "Booked on my phone in the taxi, was in the room a quarter of an hour later.",
      "Lovely place, lovely people. The view from the window made my day.",
    ],
    pleased: [
      "Comfortable room and a friendly welcome. The lift takes its time.",
      "Everything as described. A second pillow would have been nice.",
      "Good bed, good shower. A little street noise in the afternoon.",
      "Great value for a few hours of work. The desk could be larger.",
      "Easy to find, quick check-in. Breakfast was over by the time we arrived.",
      "Nice and clean. The pool was busy, but we found two loungers.",
      "Exactly what I needed between two trains.",
    ],
    disappointed: [
      "The room was fine but we waited twenty minutes at reception.",
      "Smaller than in the photos, and the air conditioning was loud.",
      "Clean, but the carpet has seen better days.",
      "Good location. The Wi-Fi gave up twice during my call.",
    ],
  },
  fr: {
    delighted: [
      "Une sieste, une douche, un café : je suis reparti comme neuf.",
      "Chambre calme, accueil adorable. Nous reviendrons pour nos dix ans de mariage.",
      "Parfait entre deux trains. La chambre était prête en avance.",
      "Un après-midi hors du temps. Le bain face à la fenêtre, quel luxe !",
      "Idéal pour travailler au calme, le Wi-Fi est excellent et la literie aussi.",
      "Personnel aux petits soins, propreté irréprochable.",
      "Réservé en deux minutes, installé en dix. Bravo.",
    ],
    pleased: [
      "Très bon moment, chambre confortable. L'ascenseur est un peu lent.",
      "Bon rapport qualité-prix, on entend un peu la rue.",
      "Tout était conforme à la description. Il manquait juste une bouilloire.",
      "Accueil sympathique et lit très confortable.",
      "Joli hôtel, bien situé. La piscine était un peu fréquentée.",
      "Pratique pour se reposer avant un vol de nuit.",
    ],
    disappointed: [
      "Chambre correcte mais vingt minutes d'attente à la réception.",
      "Plus petite que sur les photos, et la climatisation est bruyante.",
      "Bien placé, mais la salle de bains mériterait d'être rafraîchie.",
    ],
  },
  de: {
    delighted: [
      "Nach dem Nachtflug drei Stunden geschlafen und geduscht. Besser geht es nicht.",
      "Ruhig, sauber, herzlich. Das Zimmer war sogar früher fertig.",
      "Ein freier Nachmittag zu zweit, mit Badewanne und Aussicht. Wunderbar.",
      "Perfekt zum Arbeiten: schnelles WLAN und keine Störung.",
      "In zwei Minuten gebucht, in zehn im Zimmer. So einfach kann es sein.",
    ],
    pleased: [
      "Bequemes Bett und netter Empfang. Der Aufzug braucht etwas Geduld.",
      "Alles wie beschrieben. Etwas Straßenlärm am Nachmittag.",
      "Gutes Preis-Leistungs-Verhältnis für ein paar Stunden Ruhe.",
      "Schönes Haus, gute Lage. Der Schreibtisch könnte größer sein.",
    ],
    disappointed: [
      "Das Zimmer war in Ordnung, aber wir mussten lange an der Rezeption warten.",
      "Kleiner als auf den Fotos, und die Klimaanlage ist laut.",
    ],
  },
  es: {
    delighted: [
      "Siesta, ducha y como nuevo. Volveré en el próximo viaje.",
      "Habitación silenciosa y un trato encantador.",
      "Perfecto para descansar antes del vuelo. La cama es una maravilla.",
      "Una tarde de lujo sin salir de la ciudad.",
      "Reservé desde el taxi y en diez minutos estaba en la habitación.",
    ],
    pleased: [
      "Cómodo y limpio. Se oye un poco la calle.",
      "Buena relación calidad-precio para trabajar unas horas.",
      "Todo como en la descripción. El ascensor es algo lento.",
      "Muy buena ubicación y personal amable.",
    ],
    disappointed: [
      "La habitación bien, pero esperamos veinte minutos en recepción.",
      "Más pequeña que en las fotos.",
    ],
  },
  zh: {
    delighted: ["转机时来休息了四个小时，房间安静，床非常舒服。", "工作人员很热情，房间提前准备好了。", "和先生度过了一个放松的下午，浴缸很棒！", "干净、安静，网络很快，适合工作。"],
    pleased: ["位置很好，房间干净，电梯有点慢。", "性价比不错，下次还会来。", "和描述一致，下午街上有点吵。"],
    disappointed: ["房间比照片小一些，前台等了比较久。", "位置不错，但空调声音偏大。"],
  },
};

export const GUESTS: Record<string, { firstNames: string[]; initials: string }> = {
  en: {
    firstNames: [
      "Olivia",
      "James",
      "Priya",
      "Daniel",
      "Grace",
      "Marcus",
      "Hannah",
      "Theo",
      "Aisha",
      "Connor",
    ],
    initials: "ABCDFGHKLMPRSTW",
  },
  fr: {
    firstNames: [
      "Camille",
      "Antoine",
      "Léa",
      "Mehdi",
      "Sophie",
      "Julien",
      "Inès",
      "Thomas",
      "Chloé",
      "Karim",
    ],
    initials: "BCDFGLMPRSTV",
  },
  de: {
    firstNames: ["Anna", "Jonas", "Katrin", "Felix", "Lena", "Matthias", "Elif", "Paul"],
    initials: "BFHKLMRSWZ",
  },
  es: {
    firstNames: ["Lucía", "Javier", "Carmen", "Pablo", "Marta", "Diego", "Elena"],
    initials: "ACFGLMPRS",
  },
  zh: { firstNames: ["Wei", "Jia Hui", "Ming", "Xin Yi", "Li Na", "Jun"], initials: "CHLTWYZ" },
};
