import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { ParentOfferType, PaymentProviderType } from "@/api/schemas/enums";
import { getCancellationLine } from "@/components/price-breakdown/cancellationLine";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { formatLocalizedDate, parseISODate } from "@/i18n/dates";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { getStayBounds } from "@/services/bookings/stayHours";
import { resolveAbTestPricing, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

interface FoldedSummaryProps {
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
}

/** The booking in three lines. */
export function FoldedSummary({ booking, offerType }: FoldedSummaryProps) {
  const { formatMessage } = useIntl();
  const { hotel, offer } = booking;
  const { pricing, showPricesWithAllTaxes } = resolveAbTestPricing(
    booking.breakdown,
    booking.breakdownB,
    useIsPricesIncludeAllTaxesUs(),
  );
  const isRoom = offerType === ParentOfferType.ZELMOR;
  const photo = isRoom ? hotel.mainPhoto : offer.offerPhoto;
  const delta = showPricesWithAllTaxes ? pricing.delta?.customerPrice : undefined;
  const { start, end } = getStayBounds(booking);

  return (
    <View style={styles.card}>
      {photo ? <Picture path={photo} width={256} style={styles.photo} /> : <View style={styles.photo} />}
      <View style={styles.lines}>
        <View style={styles.row}>
          <DSText typo="title6" numberOfLines={2} style={styles.name}>
            {isRoom ? hotel.name : offer.offerName}
          </DSText>
          <DSText typo="title6">
            {getPrice((showPricesWithAllTaxes ? pricing.recap : pricing.total).customerPrice)}
          </DSText>
        </View>
        <View style={styles.terms}>
          <Cancellation booking={booking} hasAllTaxes={showPricesWithAllTaxes} />
          {!!delta && delta.amount > 0 && (
            <View style={styles.badge}>
              <DSText typo="body5_bold">
                {formatMessage({ id: "common.taxes-delta" }, { amount: `+${getPrice(delta)}` })}
              </DSText>
            </View>
          )}
        </View>
        <View style={styles.terms}>
          {!!start.day && (
            <DSText typo="body4_neutral">{formatLocalizedDate(parseISODate(start.day))}</DSText>
          )}
          {!!start.time && (
            <>
              <View style={styles.dot} />
              <DSText typo="body4_neutral">{`${start.time} - ${end.time}`}</DSText>
            </>
          )}
        </View>
      </View>
    </View>
  );
}

/** Until when it costs nothing to stay away. */
function Cancellation({ booking, hasAllTaxes }: { booking: TunnelBookingDTO; hasAllTaxes: boolean }) {
  const intl = useIntl();
  const { breakdown, cancellationPolicy, paymentPolicy } = booking;
  const isPaidAtHotel = paymentPolicy.paymentProvider === PaymentProviderType.HOTEL;
  const hasTaxesLeft = isPaidAtHotel && !hasAllTaxes && !!breakdown.taxesAndFees?.exclusive?.length;
  const isFree = isPaidAtHotel && cancellationPolicy.type === "free-cancellation";
  const keepsFees = (breakdown.prepayable?.customerPrice?.amount ?? 0) > 0;
  const line = isFree ? undefined : getCancellationLine(booking, intl);
  return (
    <>
      {isFree && (
        <View style={styles.free}>
          <DSIcon name="circle-check" size={10} color="smartBlue" style={styles.tick} />
          <DSText typo="body4_neutral" color="smartBlue" style={styles.freeText}>
            {intl.formatMessage({ id: "onboarding.page3.reassurance1.title" })}
            {keepsFees && ` ${intl.formatMessage({ id: "tunnel.summary.notice.except.booking.fees" })}`}
          </DSText>
        </View>
      )}
      {line && (
        <DSText typo="body4_neutral" color={line.color}>
          {line.text}
        </DSText>
      )}
      {hasTaxesLeft && (
        <DSText typo="body4_neutral" color="shadowBlack60">
          {intl.formatMessage({ id: "common.freeCancellation.offerExcludingTaxesAndFees" })}
        </DSText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  photo: { width: 65, height: 65, borderRadius: 5, backgroundColor: colors.shadowBlack10 },
  lines: { flex: 1, gap: 4 },
  row: { flexDirection: "row", gap: 12 },
  name: { flex: 1 },
  terms: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 6 },
  free: { flexDirection: "row", alignItems: "flex-start", flexShrink: 1, gap: 4 },
  // In the middle of the text's first line.
  tick: { marginTop: 3 },
  freeText: { flexShrink: 1 },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack10,
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.shadowBlack },
});
