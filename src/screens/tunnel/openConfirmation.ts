import { router } from "expo-router";

import type { ParentOfferType } from "@/api/schemas/enums";

/** Where every booking ends. */
export function openConfirmation(bookingUuid: string, offerType: ParentOfferType): void {
  router.navigate({ pathname: "/(tunnel)/confirm", params: { bookingUuid, offerType } });
}
