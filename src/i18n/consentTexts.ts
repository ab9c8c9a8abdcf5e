/** The consent notice's own words, by the device's language: whoever is asked about their data must understand it. */
import type { ConsentPurposeId } from "@/platform/consent/types";

interface ConsentTexts {
  title: string;
  body: string;
  accept: string;
  decline: string;
  choose: string;
  save: string;
  purposes: Record<ConsentPurposeId, string>;
}

const en: ConsentTexts = {
  title: "Your data, your choice",
  body: "With your consent, we and our partners use data from your device to measure how the app is used, to improve it and to show you offers that suit you. You are free to decline.",
  accept: "Accept all",
  decline: "Decline all",
  choose: "Let me choose",
  save: "Save my choices",
  purposes: {
    audience_measurement: "Measure how the app is used",
    experience_improvement: "Test and improve the app",
    personalised_marketing: "Offers that suit you",
  },
};

const TEXTS: Record<string, ConsentTexts> = {
  en,
  fr: {
    title: "Vos données, votre choix",
    body: "Avec votre accord, nos partenaires et nous utilisons des données de votre appareil pour mesurer l’utilisation de l’application, l’améliorer et vous proposer des offres qui vous correspondent. Vous êtes libre de refuser.",
    accept: "Tout accepter",
    decline: "Tout refuser",
    choose: "Choisir",
    save: "Enregistrer mes choix",
    purposes: {
      audience_measurement: "Mesurer l’utilisation de l’application",
      experience_improvement: "Tester et améliorer l’application",
      personalised_marketing: "Des offres qui vous correspondent",
    },
  },
  de: {
    title: "Ihre Daten, Ihre Entscheidung",
    body: "Mit Ihrer Einwilligung verwenden wir und unsere Partner Daten Ihres Geräts, um die Nutzung der App zu messen, sie zu verbessern und Ihnen passende Angebote zu zeigen. Sie können frei ablehnen.",
    accept: "Alle akzeptieren",
    decline: "Alle ablehnen",
    choose: "Selbst auswählen",
    save: "Auswahl speichern",
    purposes: {
      audience_measurement: "Nutzung der App messen",
      experience_improvement: "App testen und verbessern",
      personalised_marketing: "Passende Angebote",
    },
  },
  es: {
    title: "Tus datos, tu elección",
    body: "Con tu consentimiento, nosotros y nuestros socios usamos datos de tu dispositivo para medir el uso de la aplicación, mejorarla y mostrarte ofertas adecuadas para ti. Puedes rechazarlo libremente.",
    accept: "Aceptar todo",
    decline: "Rechazar todo",
    choose: "Quiero elegir",
    save: "Guardar mis opciones",
    purposes: {
      audience_measurement: "Medir el uso de la aplicación",
      experience_improvement: "Probar y mejorar la aplicación",
      personalised_marketing: "Ofertas adecuadas para ti",
    },
  },
  it: {
    title: "I tuoi dati, la tua scelta",
    body: "Con il tuo consenso, noi e i nostri partner usiamo i dati del tuo dispositivo per misurare l’uso dell’app, migliorarla e mostrarti offerte adatte a te. Sei libero di rifiutare.",
    accept: "Accetta tutto",
    decline: "Rifiuta tutto",
    choose: "Voglio scegliere",
    save: "Salva le mie scelte",
    purposes: {
      audience_measurement: "Misurare l’uso dell’app",
      experience_improvement: "Provare e migliorare l’app",
      personalised_marketing: "Offerte adatte a te",
    },
  },
  pt: {
    title: "Seus dados, sua escolha",
    body: "Com o seu consentimento, nós e nossos parceiros usamos dados do seu aparelho para medir o uso do aplicativo, melhorá-lo e mostrar ofertas que combinam com você. Você é livre para recusar.",
    accept: "Aceitar tudo",
    decline: "Recusar tudo",
    choose: "Quero escolher",
    save: "Salvar minhas escolhas",
    purposes: {
      audience_measurement: "Medir o uso do aplicativo",
      experience_improvement: "Testar e melhorar o aplicativo",
      personalised_marketing: "Ofertas que combinam com você",
    },
  },
  nl: {
    title: "Uw gegevens, uw keuze",
    body: "Met uw toestemming gebruiken wij en onze partners gegevens van uw toestel om het gebruik van de app te meten, de app te verbeteren en u passende aanbiedingen te tonen. U bent vrij om te weigeren.",
    accept: "Alles accepteren",
    decline: "Alles weigeren",
    choose: "Zelf kiezen",
    save: "Mijn keuzes bewaren",
    purposes: {
      audience_measurement: "Het gebruik van de app meten",
      experience_improvement: "De app testen en verbeteren",
      personalised_marketing: "Aanbiedingen die bij u passen",
    },
  },
  tr: {
    title: "Verileriniz, seçiminiz",
    body: "Onayınızla biz ve iş ortaklarımız, uygulamanın kullanımını ölçmek, uygulamayı geliştirmek ve size uygun teklifler sunmak için cihazınızdaki verileri kullanırız. Reddetmekte özgürsünüz.",
    accept: "Tümünü kabul et",
    decline: "Tümünü reddet",
    choose: "Ben seçeyim",
    save: "Seçimlerimi kaydet",
    purposes: {
      audience_measurement: "Uygulamanın kullanımını ölçme",
      experience_improvement: "Uygulamayı deneme ve geliştirme",
      personalised_marketing: "Size uygun teklifler",
    },
  },
  zh: {
    title: "您的数据，由您决定",
    body: "经您同意，我们及合作伙伴会使用您设备上的数据，以衡量应用的使用情况、改进应用并为您推荐合适的优惠。您可以自由拒绝。",
    accept: "全部接受",
    decline: "全部拒绝",
    choose: "自行选择",
    save: "保存我的选择",
    purposes: {
      audience_measurement: "衡量应用的使用情况",
      experience_improvement: "测试并改进应用",
      personalised_marketing: "适合您的优惠",
    },
  },
  "zh-HK": {
    title: "您的資料，由您決定",
    body: "在您同意下，我們及合作夥伴會使用您裝置上的資料，以了解應用程式的使用情況、作出改善，並向您推薦合適的優惠。您可自由拒絕。",
    accept: "全部接受",
    decline: "全部拒絕",
    choose: "自行選擇",
    save: "儲存我的選擇",
    purposes: {
      audience_measurement: "了解應用程式的使用情況",
      experience_improvement: "測試及改善應用程式",
      personalised_marketing: "適合您的優惠",
    },
  },
  ko: {
    title: "내 데이터, 내 선택",
    body: "동의하시면 당사와 파트너는 앱 사용을 측정하고, 앱을 개선하고, 맞춤 혜택을 보여 드리기 위해 기기의 데이터를 사용합니다. 거부하셔도 됩니다.",
    accept: "모두 동의",
    decline: "모두 거부",
    choose: "직접 선택",
    save: "선택 저장",
    purposes: {
      audience_measurement: "앱 사용 측정",
      experience_improvement: "앱 테스트 및 개선",
      personalised_marketing: "맞춤 혜택",
    },
  },
};

export function consentTexts(language: string): ConsentTexts {
  return Object.hasOwn(TEXTS, language) ? TEXTS[language]! : en;
}
