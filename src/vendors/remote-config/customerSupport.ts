import { settings } from "@/settings";

/** Customer service of one region. Its texts are shown as they stand; an absent contact hides its section. */
export interface CustomerSupportEntry {
  countryName: string;
  flagUrl: string;
  title: string;
  subtitle: string;
  /** What the guest chooses a region for: the caption above the list of regions. */
  localisation: string;
  zendeskLocale?: string;
  titleSectionFAQ: string;
  subTitleSectionFAQ: string;
  /** Opens the help centre's request form. */
  buttonSectionFAQ: string;
  titleSectionEmail: string;
  subTitleSectionEmail: string;
  supportEmail?: string;
  titleSectionPhone: string;
  scheduleSectionPhone: string;
  phoneNumber?: string;
}

export interface CustomerSupport {
  /** By market key, as "fr_FR". */
  customerSupport: Record<string, CustomerSupportEntry>;
}

const ENGLISH = {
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
};

const flag = (country: string) => `${settings.staticContentHost}/flags/${country}.png`;

/** Made when asked for, so that nothing is worked out while modules load. */
export function customerSupport(): CustomerSupport {
  const { supportPhones, contactEmails } = settings;
  return {
    customerSupport: {
      fr_FR: {
        countryName: "France",
        flagUrl: flag("fr"),
        title: "Comment pouvons-nous vous aider ?",
        subtitle: "Notre équipe est à votre écoute, tous les jours.",
        localisation: "Votre région",
        zendeskLocale: "fr",
        titleSectionFAQ: "Envoyer une demande",
        subTitleSectionFAQ: "Dites-nous de quoi il s’agit, et la bonne personne vous répondra.",
        buttonSectionFAQ: "Écrire une demande",
        titleSectionEmail: "Nous écrire",
        subTitleSectionEmail: "Nous répondons sous un jour ouvré.",
        supportEmail: contactEmails.general,
        titleSectionPhone: "Nous appeler",
        scheduleSectionPhone: "Tous les jours de 9 h à 19 h",
        phoneNumber: supportPhones.france,
      },
      en_US: {
        ...ENGLISH,
        countryName: "United States",
        flagUrl: flag("us"),
        zendeskLocale: "en-us",
        supportEmail: contactEmails.northAmerica,
        phoneNumber: supportPhones.unitedStates,
      },
      en_GB: {
        ...ENGLISH,
        countryName: "United Kingdom",
        flagUrl: flag("gb"),
        zendeskLocale: "en-us",
        supportEmail: contactEmails.general,
        phoneNumber: supportPhones.unitedKingdom,
      },
    },
  };
}
