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
 * Dutch, written in one way:
 * - the guest is "u", in buttons the infinitive ("Details bekijken");
 * - "10 500", "75%", "10:00 uur" (also after a time that is filled in);
 * - a straight apostrophe ("extra's"), "..." for an ellipsis, no space before "!", "?" and ":";
 * - a stay is a "reservering"; only where room is short it is a "boeking". The brands take a hyphen: "Zelmor-opties";
 * - "annuleren" is what one does to a reservation, so the button that leaves a dialog says "Terug".
 */
export const nlMessages = {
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
