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
 * German, written in one way:
 * - the guest is "Sie", in buttons the infinitive ("Details ansehen");
 * - "10 500", "75 %", "5–7 Werktage", "10:00 Uhr" (also after a time that is filled in), "3 Std.";
 * - „so“ in quotation marks, "..." for an ellipsis, no space before "!", "?" and ":";
 * - a stay is a "Buchung", never a "Reservierung"; the brands take a hyphen: "Zelmor-Geschenkkarte".
 */
export const deMessages = {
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
