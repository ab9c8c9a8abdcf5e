/*
 * Holds the fixed wording of the customer service page in nine languages, keyed by language code.
 * Each language has a whole set of texts, so a required field added to the type must be filled in
 * nine times before the code compiles. Only English is sure to be there: a lookup by another code
 * can give undefined, and the caller then has to take the English set itself. Keys match in full,
 * so "pt" does not find "pt-PT". Phone numbers are not kept here; getSupportPhone takes them from
 * the regions.
 */
import type { LanguageCode } from "@/i18n/languages";

/** What the page about customer service says. */
export interface SupportTexts {
  /**
   * A question in every language, with its own punctuation: French has a space before the mark,
   * and Spanish opens with "¿".
   */
  title: string;
  /**
   * Says the team is there every day, as scheduleSectionPhone does, so a change of days touches
   * both.
   */
  subtitle: string;
  /** What the guest chooses a region for: the caption above the list of regions. */
  localisation: string;
  /**
   * Heads the part about sending a request, in spite of the FAQ in its name.
   */
  titleSectionFAQ: string;
  /**
   * Asks the guest to say what the request is about. Spanish and Italian use the familiar form of
   * address, and German, French and Dutch the polite one, here as in the other texts that address
   * the guest.
   */
  subTitleSectionFAQ: string;
  /** Opens the help centre's request form. */
  buttonSectionFAQ: string;
  titleSectionEmail: string;
  /**
   * Promises an answer within one working day in all nine languages, so a new limit has to be
   * written into each.
   */
  subTitleSectionEmail: string;
  /**
   * Invites the guest to call but names no number, since that depends on the region and these
   * texts only on the language.
   */
  titleSectionPhone: string;
  /**
   * Written out by hand in each language's manner, as "9 am to 7 pm" or "9 h à 19 h", and not
   * computed from a region: regions that share a language show the same hours.
   */
  scheduleSectionPhone: string;
}

/** Regions of other languages have the English ones. */
export const SUPPORT_TEXTS: Partial<Record<LanguageCode, SupportTexts>> & { en: SupportTexts } = {
  en: {
    title: "How can we help?",
    subtitle: "Our team is here for you, every day.",
    localisation: "Your region",
    titleSectionFAQ: "Send us a request",
    subTitleSectionFAQ: "Tell us what it is about, and the right person will answer.",
    buttonSectionFAQ: "Write a request",
    titleSectionEmail: "Write to us",
    subTitleSectionEmail: "We answer within one working day.",
    titleSectionPhone: "Call us",
    scheduleSectionPhone: "Every day from 9 am to 7 pm",
  },
  fr: {
    title: "Comment pouvons-nous vous aider ?",
    subtitle: "Notre équipe est à votre écoute, tous les jours.",
    localisation: "Votre région",
    titleSectionFAQ: "Envoyer une demande",
    subTitleSectionFAQ: "Dites-nous de quoi il s’agit, et la bonne personne vous répondra.",
    buttonSectionFAQ: "Écrire une demande",
    titleSectionEmail: "Nous écrire",
    subTitleSectionEmail: "Nous répondons sous un jour ouvré.",
    titleSectionPhone: "Nous appeler",
    scheduleSectionPhone: "Tous les jours de 9 h à 19 h",
  },
  de: {
    title: "Wie können wir Ihnen helfen?",
    subtitle: "Unser Team ist jeden Tag für Sie da.",
    localisation: "Ihre Region",
    titleSectionFAQ: "Anfrage senden",
    subTitleSectionFAQ: "Sagen Sie uns, worum es geht, und die richtige Person antwortet Ihnen.",
    buttonSectionFAQ: "Anfrage schreiben",
    titleSectionEmail: "Schreiben Sie uns",
    subTitleSectionEmail: "Wir antworten innerhalb eines Werktags.",
    titleSectionPhone: "Rufen Sie uns an",
    scheduleSectionPhone: "Täglich von 9 bis 19 Uhr",
  },
  es: {
    title: "¿Cómo podemos ayudarte?",
    subtitle: "Nuestro equipo está a tu disposición todos los días.",
    localisation: "Tu región",
    titleSectionFAQ: "Envíanos una solicitud",
    subTitleSectionFAQ: "Cuéntanos de qué se trata y te responderá la persona adecuada.",
    buttonSectionFAQ: "Escribir una solicitud",
    titleSectionEmail: "Escríbenos",
    subTitleSectionEmail: "Respondemos en un día laborable.",
    titleSectionPhone: "Llámanos",
    scheduleSectionPhone: "Todos los días de 9:00 a 19:00",
  },
  it: {
    title: "Come possiamo aiutarti?",
    subtitle: "Il nostro team è a tua disposizione tutti i giorni.",
    localisation: "La tua regione",
    titleSectionFAQ: "Invia una richiesta",
    subTitleSectionFAQ: "Dicci di cosa si tratta e ti risponderà la persona giusta.",
    buttonSectionFAQ: "Scrivi una richiesta",
    titleSectionEmail: "Scrivici",
    subTitleSectionEmail: "Rispondiamo entro un giorno lavorativo.",
    titleSectionPhone: "Chiamaci",
    scheduleSectionPhone: "Tutti i giorni dalle 9 alle 19",
  },
  nl: {
    title: "Hoe kunnen we u helpen?",
    subtitle: "Ons team staat elke dag voor u klaar.",
    localisation: "Uw regio",
    titleSectionFAQ: "Stuur ons een verzoek",
    subTitleSectionFAQ: "Vertel ons waar het over gaat, dan antwoordt de juiste persoon.",
    buttonSectionFAQ: "Verzoek schrijven",
    titleSectionEmail: "Schrijf ons",
    subTitleSectionEmail: "We antwoorden binnen één werkdag.",
    titleSectionPhone: "Bel ons",
    scheduleSectionPhone: "Elke dag van 9.00 tot 19.00 uur",
  },
  "pt-PT": {
    title: "Como podemos ajudar?",
    subtitle: "A nossa equipa está à sua disposição todos os dias.",
    localisation: "A sua região",
    titleSectionFAQ: "Envie-nos um pedido",
    subTitleSectionFAQ: "Diga-nos de que se trata e a pessoa certa irá responder.",
    buttonSectionFAQ: "Escrever um pedido",
    titleSectionEmail: "Escreva-nos",
    subTitleSectionEmail: "Respondemos no prazo de um dia útil.",
    titleSectionPhone: "Ligue-nos",
    scheduleSectionPhone: "Todos os dias, das 9h às 19h",
  },
  tr: {
    title: "Size nasıl yardımcı olabiliriz?",
    subtitle: "Ekibimiz her gün yanınızda.",
    localisation: "Bölgeniz",
    titleSectionFAQ: "Bize talep gönderin",
    subTitleSectionFAQ: "Konuyu yazın, doğru kişi size yanıt versin.",
    buttonSectionFAQ: "Talep yazın",
    titleSectionEmail: "Bize yazın",
    subTitleSectionEmail: "Bir iş günü içinde yanıt veriyoruz.",
    titleSectionPhone: "Bizi arayın",
    scheduleSectionPhone: "Her gün 09.00 - 19.00",
  },
  "zh-SG": {
    title: "需要帮助吗？",
    subtitle: "我们的团队每天为您服务。",
    localisation: "您的地区",
    titleSectionFAQ: "提交请求",
    subTitleSectionFAQ: "告诉我们您的问题，相关同事会回复您。",
    buttonSectionFAQ: "填写请求",
    titleSectionEmail: "给我们写邮件",
    subTitleSectionEmail: "我们会在一个工作日内回复。",
    titleSectionPhone: "致电我们",
    scheduleSectionPhone: "每天上午 9 点至晚上 7 点",
  },
};
