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
 * Brazilian Portuguese, written in one way:
 * - the guest is "você", named only where the sentence needs it, and "seu" stands without an article ("Sua reserva");
 *   buttons hold the infinitive ("Ver detalhes"), sentences the imperative ("Escolha seu dia");
 * - "10 500", "75%", "das 6:00 às 23:00", "às" also before a time that is filled in, "até 24h antes";
 * - "..." for an ellipsis, no space before "!", "?" and ":", single quotation marks ‘assim’;
 * - "cancelar" is what one does to a reservation, so the button that leaves a dialog says "Voltar";
 * - "a Zelmor"; as the name of a thing it follows the noun ("Opções Zelmor", "Pacote Lumivale").
 */
export const ptBRMessages = {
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
