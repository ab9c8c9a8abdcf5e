import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "zustand";

import {
  logTunnelAddonsAdd,
  logTunnelAddonsQuantityUpdate,
  logTunnelAddonsView,
} from "@/analytics/events/catalogue";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { BookingFeesCollectionType, PaymentProviderType } from "@/api/schemas/enums";
import { getAddonQuantities } from "@/components/addons/addonQuantities";
import { DSText } from "@/design-system/text/DSText";
import { useReloadOnReturn } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { useAddons } from "@/queries";
import { isDaypassBooking } from "@/services/offers/isDaypassBooking";

import { useCheckout } from "../../checkout/CheckoutProvider";
import { AddonCategoryRow } from "./AddonCategoryRow";

const PREPAID: readonly string[] = [PaymentProviderType.PCI_BOOKING, PaymentProviderType.STRIPE_CONNECT];

/** What can be added to the stay. */
export function Addons({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const { context, checkinDate, changes } = useCheckout();
  const { ratePlan } = context;
  const { wanted, isLocked } = useStore(changes);
  const load = useAddons(ratePlan.id, checkinDate);
  const { data } = load;
  useReloadOnReturn(load);

  const tellView = useEffectEvent(() =>
    logTunnelAddonsView({
      hotelId: booking.hotel.id,
      hotelName: booking.hotel.name,
      hotelCountryCode: booking.hotel.countryCode,
      isPrepayment:
        booking.bookingPolicy?.bookingFeesCollection === BookingFeesCollectionType.ZELMOR ||
        PREPAID.includes(booking.paymentPolicy?.paymentProvider),
      selectedDate: checkinDate,
      offerId: ratePlan.id,
      price: getPrice(ratePlan.pricingInformation?.offerPrice),
      packagedAddons: ratePlan.packagedAddons,
    }),
  );
  useEffect(() => tellView(), []);

  const categories = Object.entries(data ?? {}).filter(([, addons]) => addons?.length > 0);
  if (categories.length === 0) return null;
  const selected = getAddonQuantities(booking);

  function change(addonId: string, quantity: number) {
    const before = wanted[addonId] ?? selected[addonId] ?? 0;
    if (quantity > before) (before === 0 ? logTunnelAddonsAdd : logTunnelAddonsQuantityUpdate)();
    changes.setAddon(addonId, quantity);
  }

  return (
    <View style={styles.section}>
      <View style={styles.titles}>
        <DSText typo="title3" role="heading">
          {formatMessage({ id: "tunnel.addons.title" })}
        </DSText>
        <DSText typo="body3_neutral" color="shadowBlack80">
          {formatMessage({ id: "tunnel.addons.subtitle" })}
        </DSText>
      </View>
      {categories.map(([name, addons]) => (
        <AddonCategoryRow
          key={name}
          name={name}
          addons={addons}
          showTitle={!isDaypassBooking(booking)}
          selected={selected}
          wanted={wanted}
          isLocked={isLocked}
          onChange={change}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 24 }, titles: { gap: 4 } });
