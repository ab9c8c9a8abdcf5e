import { settings } from "@/settings";

/** Customer service of one region. Its texts are shown as they stand; an absent contact hides its section. */
export interface CustomerSupportEntry {
  countryName: string;
  flagUrl: string;
  title: string;
  subtitle: string;
  localisation: string;
  zendeskLocale?: string;
  titleSectionFAQ: string;
  subTitleSectionFAQ: string;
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
  titleSectionFAQ: "Find an answer",
  subTitleSectionFAQ: "The questions that guests ask most often.",
  buttonSectionFAQ: "Visit the help center",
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
        localisation: "France",
        zendeskLocale: "fr",
        titleSectionFAQ: "Trouver une réponse",
        subTitleSectionFAQ: "Les questions les plus fréquentes.",
        buttonSectionFAQ: "Voir le centre d’aide",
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
        localisation: "United States",
        zendeskLocale: "en-us",
        supportEmail: contactEmails.northAmerica,
        phoneNumber: supportPhones.unitedStates,
      },
      en_GB: {
        ...ENGLISH,
        countryName: "United Kingdom",
        flagUrl: flag("gb"),
        localisation: "United Kingdom",
        zendeskLocale: "en-us",
        supportEmail: contactEmails.general,
        phoneNumber: supportPhones.unitedKingdom,
      },
    },
  };
}
