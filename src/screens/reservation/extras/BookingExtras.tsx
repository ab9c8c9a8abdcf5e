import { useFocusEffect, useLocalSearchParams } from "expo-router";
import { lazy, useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { PaymentProviderType, type ParentOfferType } from "@/api/schemas/enums";
import { LateSheet } from "@/components/LateSheet";
import { loadLate } from "@/components/loadLate";
import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useDisclosure } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { failsSoon, useAddons } from "@/queries";
import { tellGeneralFailure } from "@/services/tellGeneralFailure";

import { ExtraTile } from "./ExtraTile";

const ExtrasSheet = lazy(async () => ({
  default: (await loadLate(() => import("./ExtrasSheet"))).ExtrasSheet,
}));

interface BookingExtrasProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
}

/** What else there is to enjoy: a first look at the offer's extras, where they are paid at the hotel. */
export function BookingExtras({ booking, offerType }: BookingExtrasProps) {
  const { formatMessage } = useIntl();
  const { autoOpenAddons } = useLocalSearchParams<{ autoOpenAddons?: string }>();
  const isAskedFor = autoOpenAddons === "true";
  const sheet = useDisclosure();
  const { canChangeDate, paymentPolicy, offer, checkinDate } = booking;
  const isPaidThere = paymentPolicy?.paymentProvider === PaymentProviderType.HOTEL;
  const canAdd = !!canChangeDate && isPaidThere && !!checkinDate && !!offer?.id;
  const { data, error } = useAddons(offer?.id, checkinDate?.slice(0, 10), undefined, undefined, {
    enabled: canAdd,
    ...(isAskedFor && failsSoon),
  });

  // One without an id couldn't be booked.
  const addons = Object.values(data ?? {}).flatMap((ofKind) => ofKind?.filter?.(({ id }) => !!id) ?? []);
  const hasAddons = canAdd && addons.length > 0;
  useOpenedByLink(isAskedFor, { hasAddons, error, open: sheet.open });
  if (!hasAddons) return null;
  return (
    <View style={styles.section}>
      <DSText typo="title4" role="heading">
        {formatMessage({ id: "booking.detail.addons.title" })}
      </DSText>
      <View style={styles.tiles}>
        {addons.slice(0, 2).map((addon) => (
          <ExtraTile key={addon.id} addon={addon} onPress={sheet.open} />
        ))}
      </View>
      <DSLink
        isUnderlined
        size="large"
        label="booking.detail.update_addons.seeMore"
        onPress={sheet.open}
        style={styles.more}
      />
      <LateSheet isOpen={sheet.isOpen}>
        <ExtrasSheet
          isVisible={sheet.isOpen}
          booking={booking}
          offerType={offerType}
          addons={addons}
          onClose={sheet.close}
        />
      </LateSheet>
    </View>
  );
}

interface ExtrasToOpen {
  hasAddons: boolean;
  error: Error | null;
  open: () => void;
}

/** A link may ask for the extras: they open once they are there, unless the guest has gone to another page meanwhile. */
function useOpenedByLink(isAskedFor: boolean, { hasAddons, error, open }: ExtrasToOpen): void {
  const isWaiting = useRef(isAskedFor);
  useFocusEffect(useCallback(() => () => void (isWaiting.current = false), []));
  useEffect(() => {
    if (!isWaiting.current || (!hasAddons && !error)) return;
    isWaiting.current = false;
    if (hasAddons) open();
    else tellGeneralFailure(error);
  }, [hasAddons, error, open]);
}

const styles = StyleSheet.create({
  section: { gap: 16, paddingTop: 16, borderTopWidth: 1, borderColor: colors.shadowBlack10 },
  tiles: { flexDirection: "row", gap: 16 },
  more: { alignSelf: "center" },
});
