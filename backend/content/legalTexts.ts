/** The three legal pages of the stand-in web site; the checkout shows the same texts as articles. */
export interface LegalText {
  title: string;
  /** HTML. */
  text: string;
}

export const LEGAL_TEXTS: Record<string, LegalText> = {
  "terms-privacy": {
    title: "Terms of use",
    text: `<h2>Your booking</h2>
<p>You book a room or a facility of a hotel for part of a day. Arrive after the start of your time slot and leave before its end.</p>
<h2>Paying</h2>
<p>Your offer says what you pay online and what you pay at the hotel. Taxes that are not included are paid at the hotel.</p>
<h2>Cancelling</h2>
<p>Your offer says until when cancelling is free. If you can't come, cancel: the hotel keeps your room ready for you.</p>`,
  },
  "data-privacy": {
    title: "Privacy policy",
    text: `<h2>What we keep</h2>
<p>Your name, your e-mail address, your phone number and your bookings. The hotel receives what it needs to welcome you.</p>
<h2>Your rights</h2>
<p>You can read and correct your details in your profile, and delete your account there once no booking is ahead.</p>`,
  },
  legal: {
    title: "Legal notice",
    text: `<h2>Publisher</h2>
<p>Zelmor. The publisher's address and registration stand here on the real web site.</p>`,
  },
};

export function legalText(slug: string): LegalText | undefined {
  return Object.hasOwn(LEGAL_TEXTS, slug) ? LEGAL_TEXTS[slug] : undefined;
}
