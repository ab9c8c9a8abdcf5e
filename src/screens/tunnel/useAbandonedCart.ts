import { useIsFocused } from "expo-router";
import { useEffect } from "react";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import type { ParentOfferType } from "@/api/schemas/enums";
import type { PhotoDTO } from "@/api/schemas/values";
import { pictureAddress } from "@/design-system/media/pictureAddress";
import { useKameleoonFeatureFlag } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { syncAbandonedCartActivity } from "@/services/abandoned-cart/cartActivity";
import { getOfferKey } from "@/services/abandoned-cart/storedActivity";

import { useCheckout, useCheckoutState } from "./checkout/CheckoutProvider";

function getMainPhotoUrl(photos: PhotoDTO[] | undefined): string | undefined {
  const { normal } = photos?.find(({ isMain }) => isMain) ?? photos?.[0] ?? {};
  return normal ? pictureAddress(normal, 640) : undefined;
}

/** From the moment a checkout is shown, the lock screen counts down how long its offer is held; not of one that is gone or booked. */
export function useAbandonedCart(offerType: ParentOfferType): void {
  const { context, checkinDate } = useCheckout();
  const { formatMessage } = useIntl();
  const isOn = useKameleoonFeatureFlag(FEATURE_KEYS.LIVE_ACTIVITY_PANIER_ABANDONNE).value === "on";
  const isFocused = useIsFocused();
  const isHeld = useCheckoutState(({ failure, isReleased }) => !failure && !isReleased);

  useEffect(() => {
    if (!isOn || !isFocused || !isHeld) return;
    const { hotel, quantity, addons } = context;
    syncAbandonedCartActivity({
      offerKey: getOfferKey(context),
      offerType,
      hotelSlug: hotel.slug,
      checkinDate,
      quantity,
      addons,
      hotelName: hotel.name,
      photoUrl: getMainPhotoUrl(hotel.photos),
      holdTitle: formatMessage({ id: "live-activity.card.title" }),
      ctaLabel: formatMessage({ id: "tunnel.finalize.booking.title" }),
    });
  }, [isOn, isFocused, isHeld, context, checkinDate, offerType, formatMessage]);
}
