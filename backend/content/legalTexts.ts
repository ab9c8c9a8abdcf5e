/** The three legal pages of the stand-in web sites; the checkout shows the same texts as articles. */
import { say, type Words } from "../hotels/texts/say";
import { escapeHtml } from "../pages/html";

interface LegalText {
  title: Words;
  /** HTML. */
  text: Words;
}

const LEGAL_TEXTS: Record<string, LegalText> = {
  "terms-privacy": {
    title: { en: "Terms of use", fr: "Conditions générales" },
    text: {
      en: `<h2>Your booking</h2>
<p>You book a room or a facility of a hotel for part of a day. Arrive after the start of your time slot and leave before its end.</p>
<h2>Paying</h2>
<p>Your offer says what you pay online and what you pay at the hotel. Taxes that are not included are paid at the hotel.</p>
<h2>Cancelling</h2>
<p>Your offer says until when cancelling is free. If you can't come, cancel: the hotel keeps your room ready for you.</p>`,
      fr: `<h2>Votre réservation</h2>
<p>Vous réservez une chambre ou un équipement d’un hôtel pour une partie de la journée. Arrivez après le début de votre créneau et partez avant sa fin.</p>
<h2>Le paiement</h2>
<p>Votre offre indique ce que vous payez en ligne et ce que vous payez à l’hôtel. Les taxes non comprises se règlent à l’hôtel.</p>
<h2>L’annulation</h2>
<p>Votre offre indique jusqu’à quand l’annulation est gratuite. Si vous ne pouvez pas venir, annulez : l’hôtel garde votre chambre prête.</p>`,
    },
  },
  "data-privacy": {
    title: { en: "Privacy policy", fr: "Politique de confidentialité" },
    text: {
      en: `<h2>What we keep</h2>
<p>Your name, your e-mail address, your phone number and your bookings. The hotel receives what it needs to welcome you.</p>
<h2>Your rights</h2>
<p>You can read and correct your details in your profile, and delete your account there once no booking is ahead.</p>`,
      fr: `<h2>Ce que nous gardons</h2>
<p>Votre nom, votre adresse e-mail, votre numéro de téléphone et vos réservations. L’hôtel reçoit ce qu’il lui faut pour vous accueillir.</p>
<h2>Vos droits</h2>
<p>Vous pouvez lire et corriger vos données dans votre profil, et y supprimer votre compte quand aucune réservation n’est à venir.</p>`,
    },
  },
  legal: {
    title: { en: "Legal notice", fr: "Mentions légales" },
    text: {
      en: `<h2>Publisher</h2>
<p>Zelmor. The publisher's address and registration stand here on the real web site.</p>`,
      fr: `<h2>Éditeur</h2>
<p>Zelmor. L’adresse et l’immatriculation de l’éditeur figurent ici sur le vrai site.</p>`,
    },
  },
};

export const LEGAL_SLUGS = Object.keys(LEGAL_TEXTS);

/** In the language of a market's host ("fr-be.…"), which its last line names. */
export function legalText(slug: string, host = ""): { title: string; text: string } | undefined {
  if (!Object.hasOwn(LEGAL_TEXTS, slug)) return undefined;
  const { title, text } = LEGAL_TEXTS[slug]!;
  const language = /^([a-z]{2})-/.exec(host)?.[1] ?? "en";
  return {
    title: say(title, language),
    text: `${say(text, language)}\n<p><small>${escapeHtml(host)}</small></p>`,
  };
}
