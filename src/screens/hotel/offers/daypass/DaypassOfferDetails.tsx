import { useState, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { PriceDTO } from "@/api/schemas/values";
import { PageTitle } from "@/components/pages/PageTitle";
import { TaxesAndFees } from "@/components/TaxesAndFees";
import { DSButton } from "@/design-system/buttons/DSButton";
import { QuantityStepper } from "@/design-system/inputs/QuantityStepper";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useClockIn } from "@/hooks";
import { formatLocalized, parseISODate } from "@/i18n/dates";
import { readableText } from "@/i18n/html";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { useClosedByLinks } from "@/services/navigation/useClosedByLinks";
import { isTooLateToCancel } from "@/services/offers/isTooLateToCancel";
import { getDaypassPrice, getFeeLines, type FeeLines } from "@/services/offers/offerPrice";
import { asNonRefundable } from "@/services/offers/policies";
import { getReassuranceLines } from "@/services/offers/reassurances";
import { useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";
import type { DaypassOfferSelection } from "@/stores/useDaypassOfferStore";

import { IncludesFees } from "../cards/IncludesFees";
import { PaymentTerms } from "../cards/PaymentTerms";
import { HotelOfferPhotosCarousel } from "../HotelOfferPhotosCarousel";
import { getDaypassTaxes } from "./daypassTaxes";
import { useReserveDaypassOffer } from "./useReserveDaypassOffer";

const MOST_PASSES = 10;
const MOST_ADDONS = 5;
const ids = testIds.hotelView.offers.daypassOffers.details;

/** How many passes, with which extras. */
export function DaypassOfferDetails({ hotel, ratePlan, checkinDate }: DaypassOfferSelection) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { bottom } = useSafeAreaInsets();
  const photoWidth = useAppWindowWidth() - 40;
  const [quantity, setQuantity] = useState(1);
  const [counts, setCounts] = useState<Record<string, number>>({});
  const { reserve, isPending, canReserve } = useReserveDaypassOffer({ hotel, ratePlan, checkinDate });
  useClosedByLinks();

  const display = {
    showPricesWithoutBookingFees: hotel.showPricesWithoutBookingFees,
    isPricesIncludeAllTaxesUs: useIsPricesIncludeAllTaxesUs(),
  };
  const shown = getDaypassPrice(ratePlan, display);
  const price = shown?.price;
  const extras = ratePlan.specialAccessAddons?.[0];
  const description = readableText(ratePlan.description);
  const inspiration = readableText(ratePlan.stayInspiration);
  const taxes = getDaypassTaxes(hotel, ratePlan);
  const [first] = ratePlan.policies ?? [];
  const stay = { day: checkinDate, timeslot: ratePlan.timeslot };
  const clock = useClockIn(hotel.timezone);
  const policy = first && isTooLateToCancel(first, stay, clock) ? asNonRefundable(first) : first;
  const reassurances = getReassuranceLines(ratePlan, policy);
  const feeLines = getFeesOf(quantity, getFeeLines(ratePlan, policy, display));

  const count = (id: number, value: number) =>
    setCounts(({ [id]: _, ...others }) => (value > 0 ? { ...others, [id]: value } : others));

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <PageTitle>{ratePlan.name}</PageTitle>
        {!!ratePlan.sortedPhotos?.length && (
          <View style={styles.photos}>
            <HotelOfferPhotosCarousel photos={ratePlan.sortedPhotos} width={photoWidth} height={206} />
          </View>
        )}
        <Part title="hotel.offerDetails-date" hasLine={false}>
          <DSText testID={ids.date} typo="body2_neutral" style={styles.capitalised}>
            {formatLocalized(parseISODate(checkinDate), "EEE dd MMM")}
          </DSText>
        </Part>
        <Part title="daypass-hotel.rateplan-detail-guest-label">
          <Row
            name={ratePlan.shortName}
            price={isFree(price) ? formatMessage({ id: "common.free" }) : getPrice(price, true)}
            includesAllTaxes={shown?.includesAllTaxes}
          >
            <QuantityStepper
              testID={ids.quantity}
              label={ratePlan.shortName}
              value={quantity}
              min={1}
              max={ratePlan.maximumPurchasePerReservation || MOST_PASSES}
              onChange={setQuantity}
              isDisabled={isPending}
            />
          </Row>
        </Part>
        {(extras?.addonList ?? []).map(({ id, name, price: itemPrice }) => (
          <Part key={id}>
            <Row
              name={extras?.shortName ? `${name} - (${extras.shortName})` : name}
              price={
                isFree(itemPrice)
                  ? formatMessage({ id: "common.free" })
                  : formatMessage(
                      { id: "daypass-hotel.rateplan-detail-special-access-addon-price-label" },
                      { price: getPrice(itemPrice, true) },
                    )
              }
            >
              <QuantityStepper
                testID={`${ids.addonQuantity}_${id}`}
                label={name}
                value={counts[id] ?? 0}
                min={0}
                max={MOST_ADDONS}
                onChange={(value) => count(id, value)}
                isDisabled={isPending}
              />
            </Row>
          </Part>
        ))}
        <Part title="daypass-hotel.rateplan-detail-description-label">
          {!!ratePlan.timeslot && (
            <DSText typo="body3_neutral">
              {`${formatMessage({ id: "daypass-hotel.rateplan-detail-access-included-label" })} ${ratePlan.timeslot}`}
            </DSText>
          )}
          {!!description && <DSText typo="body3_neutral">{description}</DSText>}
          {!!inspiration && (
            <>
              <DSText typo="title6">
                {formatMessage({ id: "hotel-daypass.rate-plan.stay-inspiration" })}
              </DSText>
              <DSText typo="body3_neutral">{inspiration}</DSText>
            </>
          )}
        </Part>
        {taxes.inclusive.length + taxes.exclusive.length > 0 && (
          <Part title="hotel.offerDetails.taxesAndFees.title">
            <TaxesAndFees
              exclusiveTaxes={taxes.exclusive}
              inclusiveTaxes={taxes.inclusive}
              isPricesIncludeAllTaxesUs={shown?.includesAllTaxes}
            />
          </Part>
        )}
        {reassurances.length > 0 && (
          <Part>
            <PaymentTerms offer={{ reassurances, feeLines }} />
          </Part>
        )}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 16 }]}>
        <DSButton
          testID={ids.reserveButton}
          label={formatMessage({ id: "common.button.booked" })}
          isLoading={isPending}
          isDisabled={isPending || !canReserve}
          onPress={() => void reserve(quantity, counts)}
        />
      </View>
    </View>
  );
}

/** A price that isn't known is no gift. */
const isFree = (price: PriceDTO | null | undefined) => !!price && price.amount <= 0;

/** Each pass has its fees. What the hotel takes depends on the extras as well, and stays without an amount. */
const getFeesOf = (quantity: number, { atTheHotel, paidOnline }: FeeLines): FeeLines => ({
  atTheHotel: atTheHotel && {},
  paidOnline: paidOnline && { ...paidOnline, amount: paidOnline.amount * quantity },
});

function Part({
  title,
  hasLine = true,
  children,
}: {
  title?: string;
  hasLine?: boolean;
  children: ReactNode;
}) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.part, hasLine && styles.line]}>
      {title && (
        <DSText typo="title4" role="heading">
          {formatMessage({ id: title })}
        </DSText>
      )}
      {children}
    </View>
  );
}

interface RowProps {
  name: string | undefined;
  price: string;
  includesAllTaxes?: boolean;
  children: ReactNode;
}

function Row({ name, price, includesAllTaxes = false, children }: RowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {!!name && <DSText typo="body2_bold">{name}</DSText>}
        <DSText typo="body3_neutral">{price}</DSText>
        {includesAllTaxes && <IncludesFees isAtStart />}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.pureCloud },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  photos: { overflow: "hidden", height: 206, marginTop: 16, borderRadius: radius.md },
  part: { gap: 8, paddingVertical: 20 },
  line: { borderTopWidth: 1, borderTopColor: colors.shadowBlack10 },
  capitalised: { textTransform: "capitalize" },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1 },
  footer: { paddingTop: 12, paddingHorizontal: 20, borderTopWidth: 1, borderTopColor: colors.shadowBlack10 },
});
