import { accountMessages } from "./account";
import { commonMessages } from "./common";
import { errorMessages } from "./errors";
import { homeMessages } from "./home";
import { hotelMessages } from "./hotel";
import { hotelConditionMessages } from "./hotelConditions";
import { searchMessages } from "./search";
import { serverCodeMessages } from "./serverCodes";
import { tunnelMessages } from "./tunnel";

/**
 * Italian, written in one way:
 * - the guest is "tu", in buttons the imperative ("Vedi dettagli"), in words that don't tell a man from a woman;
 * - "10 500", "75%", "10:00";
 * - a straight apostrophe ("l'hotel"), "..." for an ellipsis, no space before "!", "?" and ":";
 * - no "dal", "al" or "il" before a date that is filled in: it would be "dall'8", "dall'11";
 * - a stay is a "prenotazione", and one cancels it with "cancellare"; the button that leaves a dialog says "Indietro";
 * - what is paid ahead is the "pagamento anticipato", where room is short the "anticipo";
 * - the brands follow the noun, without an article: "Opzioni Zelmor".
 */
export const itMessages = {
  ...commonMessages,
  ...serverCodeMessages,
  ...searchMessages,
  ...hotelMessages,
  ...hotelConditionMessages,
  ...tunnelMessages,
  ...errorMessages,
  ...accountMessages,
  ...homeMessages,
} as const;
