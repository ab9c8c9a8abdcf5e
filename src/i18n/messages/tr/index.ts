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
 * Turkish, written in one way:
 * - the guest is "siz"; buttons are bare imperatives ("Devam Et");
 * - labels, titles and statuses in title case ("Ücretsiz İptal"), sentences and questions as sentences;
 * - "10.500", "%75", "10:00"; an apostrophe only before the ending of a figure ("%75’e varan");
 * - "..." for an ellipsis, no quotation marks, no space before "!", "?" and ":";
 * - no case ending on a brand or on anything that is filled in, whose vowels nobody knows ("{name} konumuna");
 * - a noun after a number stays singular, so most plurals need no branch but "other".
 */
export const trMessages = {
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
