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
 * Spanish, written in one way:
 * - the guest is "tú"; buttons hold the infinitive ("Ver detalles"), sentences the imperative ("Elige tu día");
 * - "10 500", "75%", "a las 6:00", also before a time that is filled in;
 * - "¿" and "¡" open what "?" and "!" close, "..." for an ellipsis;
 * - "cancelar" is what one does to a reservation, so the button that leaves a dialog says "Volver";
 * - the brands follow the noun, without an article: "Opciones Zelmor".
 */
export const esMessages = {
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
