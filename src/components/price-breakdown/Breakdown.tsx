import { StyleSheet, View } from "react-native";

import type { PriceBreakdown, TunnelBookingDTO } from "@/api/schemas/booking";
import { ParentOfferType, PaymentProviderType } from "@/api/schemas/enums";
import { hasComeToNothing, isBookingCancelled, wasNeverCharged } from "@/constants/bookingMarkings";
import { hotelInEUUKSwitzerland } from "@/constants/hotelInEUUKSwitzerland";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { resolveAbTestPricing, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

import { BreakdownLine } from "./BreakdownLine";
import { getCancellationLine, isFreeCancellationOver } from "./cancellationLine";
import { ExcludedTaxes } from "./ExcludedTaxes";
import { IncludedItems } from "./IncludedItems";
import type { DisplayLocation } from "./paymentLines";
import { PaymentSummary } from "./PaymentSummary";
import { Price } from "./Price";
import { sortExclusiveTaxes, TaxLine } from "./TaxLine";
import { useClockAtHotel } from "./useClockAtHotel";

interface BreakdownProps {
  booking: TunnelBookingDTO;
  /** Where it stands: what is still to be paid before the booking has been paid after it. */
  displayLocation: DisplayLocation;
  offerType?: ParentOfferType;
}

/** The price of a booking, line by line. */
export function Breakdown({ booking, displayLocation, offerType }: BreakdownProps) {
  const intl = useIntl();
  const { pricing: breakdown, showPricesWithAllTaxes } = resolveAbTestPricing(
    booking.breakdown,
    booking.breakdownB,
    useIsPricesIncludeAllTaxesUs(),
  );
  const clockAtHotel = useClockAtHotel(booking);
  // The checkout has held the deadline against its own clock already, for all that it shows.
  const clock = displayLocation === "tunnelSummary" ? undefined : clockAtHotel;
  const { hotel, offer, promotionCode } = booking;
  const inclusive = breakdown.taxesAndFees?.inclusive ?? [];
  const exclusive = breakdown.taxesAndFees?.exclusive ?? [];
  const showPricesWithoutBookingFees = hotel?.showPricesWithoutBookingFees === true;
  const hasFeesInside = !showPricesWithoutBookingFees && hasAmount(breakdown.bookingFees);
  const bookingFees = (
    <BreakdownLine
      label={intl.formatMessage({ id: "common.booking_fees" })}
      value={<Price amount={breakdown.bookingFees} />}
    />
  );
  const isStillToPay = !isBookingCancelled(booking) && !hasComeToNothing(booking);
  const isLumivale = offerType === ParentOfferType.LUMIVALE;

  return (
    <View style={styles.cards}>
      <View style={styles.card}>
        <View style={styles.section}>
          <BreakdownLine
            typo="body3_bold"
            label={offer?.quantity > 1 ? `${offer.offerName} x${offer.quantity}` : (offer?.offerName ?? "")}
            value={getOfferPrice(breakdown, showPricesWithoutBookingFees)}
          >
            {hasFeesInside && (
              <DSText typo="body4_neutral" color="shadowBlack60">
                {intl.formatMessage(
                  { id: "tunnel.summary.includes.booking.fees.price" },
                  { formattedPrice: getPrice(breakdown.bookingFees.customerPrice) },
                )}
              </DSText>
            )}
          </BreakdownLine>
          {promotionCode && (
            <BreakdownLine
              color="smartBlue"
              label={intl.formatMessage({ id: "tunnel.payment.promocode.label" })}
              value={`- ${getPrice(promotionCode.amount)}`}
            />
          )}
        </View>

        <IncludedItems booking={booking} assetName={isLumivale ? offer?.assetName : undefined} />

        {showPricesWithAllTaxes ? (
          <View style={[styles.section, styles.ruled]}>
            {inclusive.map((tax, index) => (
              <TaxLine key={index} tax={tax} />
            ))}
            {!hasFeesInside && bookingFees}
            {sortExclusiveTaxes(exclusive).map((tax, index) => (
              <TaxLine key={index} tax={tax} />
            ))}
          </View>
        ) : (
          <>
            {inclusive.length > 0 && (
              <View style={[styles.section, styles.ruled]}>
                <DSText typo="body3_focus">
                  {intl.formatMessage({ id: "hotel.offerDetails.taxesAndFees.title" })}
                </DSText>
                {inclusive.map((tax, index) => (
                  <TaxLine key={index} tax={tax} />
                ))}
              </View>
            )}
            {showPricesWithoutBookingFees && (
              <View style={[styles.section, styles.ruled]}>{bookingFees}</View>
            )}
          </>
        )}

        <View style={[styles.section, styles.ruled]}>
          <Total booking={booking} breakdown={breakdown} clock={clock} />
          <PaymentSummary
            booking={booking}
            breakdown={breakdown}
            displayLocation={displayLocation}
            areAllTaxesIncluded={showPricesWithAllTaxes}
            clock={clock}
          />
          {isStillToPay && breakdown.total.hotelPrice && (
            <DSText typo="body4_neutral" color="shadowBlack60">
              {intl.formatMessage(
                { id: "tunnel.summary.notice.payment.hotel.currency" },
                { formattedPrice: getPrice(breakdown.total.hotelPrice) },
              )}
            </DSText>
          )}
        </View>
      </View>
      {isStillToPay && !showPricesWithAllTaxes && exclusive.length > 0 && (
        <View style={[styles.card, styles.section]}>
          <ExcludedTaxes taxes={exclusive} />
        </View>
      )}
    </View>
  );
}

interface TotalProps {
  booking: TunnelBookingDTO;
  breakdown: PriceBreakdown;
  /** The hotel's, where a deadline is still to be held against it. */
  clock: string | undefined;
}

function Total({ booking, breakdown, clock }: TotalProps) {
  const intl = useIntl();
  // Who keeps the whole price is told where it stands.
  const isKept =
    !booking.isCancellable &&
    booking.paymentPolicy?.paymentProvider !== PaymentProviderType.HOTEL &&
    !wasNeverCharged(booking);
  const isFeesOfBrand = booking.bookingPolicy?.bookingFeesCollection === "zelmor";
  const isTold = isKept && !isFeesOfBrand && !isFreeCancellationOver(booking);
  const cancellation = isTold ? getCancellationLine(booking, intl, clock) : undefined;
  return (
    <View>
      <BreakdownLine
        typo="title4"
        label={intl.formatMessage({ id: "tunnel.breakdown.total" })}
        value={<Price amount={breakdown.total} hasHotelCurrency typo="title4" />}
      >
        {cancellation && (
          <DSText typo="body4_neutral" color={cancellation.color}>
            {cancellation.text}
          </DSText>
        )}
      </BreakdownLine>
      {hotelInEUUKSwitzerland(booking.hotel?.countryCode) && (
        <DSText typo="body4_neutral" color="shadowBlack60" style={styles.vat}>
          {intl.formatMessage({ id: "common.tunnel.VATincluded" })}
        </DSText>
      )}
    </View>
  );
}

const hasAmount = (price: PriceBreakdown["bookingFees"] | undefined) =>
  (price?.customerPrice?.amount ?? 0) > 0;

function getOfferPrice({ roomPrice, bookingFees }: PriceBreakdown, isWithoutFees: boolean): string {
  const customerPrice = roomPrice?.customerPrice;
  if (!customerPrice) return "";
  const fees = isWithoutFees ? 0 : (bookingFees?.customerPrice?.amount ?? 0);
  return getPrice({ ...customerPrice, amount: customerPrice.amount + fees });
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  card: {
    padding: 16,
    gap: 16,
    borderWidth: 1,
    borderColor: colors.shadowBlack10,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
  },
  section: { gap: 8 },
  ruled: { paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.shadowBlack10 },
  vat: { textAlign: "right" },
});
