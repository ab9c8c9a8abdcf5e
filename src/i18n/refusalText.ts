/** What a server says of a refusal (its `detail`), as a text that guests can read. */
import { intlShape } from "./intl";

const GENERAL = "common.message.error.occurred";

/** Says the same without a link that has no address. */
const WITHOUT_LINK: Readonly<Record<string, string>> = {
  "error.booking.blacklistedCustomerException.description_2.0":
    "error.booking.blacklistedCustomerException.description_2.app",
};

/** `detail` is a message id as a rule, but may be anything. `offerName` fills the gap that some texts have for it. */
export function getRefusalText(detail: unknown, offerName = ""): string {
  const general = intlShape.formatMessage({ id: GENERAL });
  if (typeof detail !== "string" || !detail) return general;
  const id = WITHOUT_LINK[detail] ?? detail;
  const text = intlShape.formatMessage({ id });
  // An id that no catalogue holds comes back as it is.
  if (text === id) return general;
  return text.replace("%roomName%", () => offerName).replaceAll(/ {2,}/g, " ");
}
