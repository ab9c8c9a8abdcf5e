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
 * European Portuguese: only the texts that differ from the Brazilian ones, over which they are laid. Written as they
 * are (see messages/pt-BR), except that:
 * - the guest is in the third person without "você", and "seu" follows an article ("A sua reserva");
 * - "até às 18:00", "já não" for what is over, "a carregar" for what goes on;
 * - a stay is "durante o dia", never "diurna", and a gift card a "cartão presente".
 */
export const ptPTMessages = {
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
