import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSGradientBox } from "@/design-system/display/DSGradientBox";
import { DSPrice } from "@/design-system/display/DSPrice";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";
import { formatServerText } from "@/i18n/serverTexts";
import { listPackagedAddons } from "@/services/offers/packagedAddons";
import { getNightPrice } from "@/services/prices/nightPrice";

import { ExcludingTaxes } from "./ExcludingTaxes";
import { GuestCount } from "./GuestCount";
import { IncludesFees } from "./IncludesFees";
import type { OfferCardProps } from "./offerCard";
import { OfferCardFrame } from "./OfferCardFrame";
import { OfferIncluded } from "./OfferIncluded";
import { PaymentTerms } from "./PaymentTerms";
import { RadioPaymentProviderSelection } from "./RadioPaymentProviderSelection";
import { ReserveButton } from "./ReserveButton";
import { Timeslot } from "./Timeslot";
import { useOffer } from "./useOffer";

interface LumivaleOfferCardProps extends OfferCardProps {
  /** The experience isn't sold on the page's date; the guest can choose another. */
  onChangeDate: () => void;
}

const TABLET_WIDTH = 768;

/** An experience: a room with all that the hotel adds to it. It stays in the list on days when it isn't sold. */
export const LumivaleOfferCard = memo(function LumivaleOfferCard({
  ratePlan,
  display,
  isOutdated,
  onReserve,
  onDetails,
  onChangeDate,
}: LumivaleOfferCardProps) {
  const { formatMessage } = useIntl();
  const isTablet = useAppWindowWidth() >= TABLET_WIDTH;
  const offer = useOffer(ratePlan, display);
  const { policy, price, isExcludingTaxes } = offer;
  const { pricingInformation, pricingInformationB } = ratePlan;
  const nightPrices = price?.includesAllTaxes ? pricingInformationB : pricingInformation;
  const packaged = listPackagedAddons(ratePlan.packagedAddons);
  const isSoldOut = ratePlan.isBookableOnDate !== true;

  const details = (
    <DSButton
      label={formatMessage({ id: "page.partners.details" })}
      variant="outlined"
      isDisabled={isOutdated}
      horizontalPadding={8}
      onPress={() => onDetails(policy)}
      style={styles.details}
    />
  );

  return (
    <OfferCardFrame
      heading={<Timeslot type="lumivale" timeslot={ratePlan.timeslot} />}
      glow={<LumivaleGradient style={styles.glow} />}
    >
      <View>
        {ratePlan.offerPhoto ? (
          <Picture path={ratePlan.offerPhoto} width={isTablet ? 1920 : 640} style={styles.photo} />
        ) : (
          <View style={styles.photo} />
        )}
        {!isSoldOut && (
          <DSGradientBox containerStyle={styles.pill}>
            <DSText typo="captionMedium_focus" color="pureCloud">
              {formatMessage({ id: "hotel.card-lumivale.tag" })}
            </DSText>
          </DSGradientBox>
        )}
      </View>
      <View style={styles.content}>
        <View>
          <DSText typo="title4">{ratePlan.name}</DSText>
          <Facts {...ratePlan} />
          {!!packaged && (
            <DSText typo="body3_neutral" style={styles.packaged}>
              {packaged}
            </DSText>
          )}
        </View>
        <OfferIncluded amenitiesAccessIncluded={ratePlan.amenitiesAccessIncluded} />
        <RadioPaymentProviderSelection offer={offer} display={display} />
        <View style={styles.divider} />
        <View style={styles.terms}>
          <PaymentTerms offer={offer} isLumivale style={styles.termLines} />
          {price && (
            <View>
              <DSPrice
                price={price.price}
                subprice={getNightPrice(nightPrices?.comparativePrice, price.price)}
                discountPercentage={price.discountPercentage?.toString()}
                displayAsterisk={isExcludingTaxes}
                capacity={ratePlan.capacity}
              />
              {price.includesAllTaxes && <IncludesFees />}
            </View>
          )}
        </View>
        {price && isExcludingTaxes && <ExcludingTaxes />}
        {isSoldOut ? (
          <View style={styles.buttonsPlace} />
        ) : (
          <View style={styles.buttons}>
            {details}
            <ReserveButton
              offer={offer}
              isOutdated={isOutdated}
              onReserve={onReserve}
              style={styles.action}
            />
          </View>
        )}
      </View>
      {isSoldOut && (
        <View style={styles.soldOut}>
          <View style={styles.veil} />
          <View style={[styles.pill, styles.soldOutPill]}>
            <DSText typo="captionMedium_focus">{formatMessage({ id: "common.hotel.no.offers" })}</DSText>
          </View>
          <View style={[styles.buttons, styles.soldOutButtons]}>
            {details}
            <DSButton
              label={formatMessage({ id: "myBookings.modify.selectdate" })}
              variant="secondary"
              leftIcon="calendar"
              horizontalPadding={8}
              isDisabled={isOutdated}
              onPress={onChangeDate}
              style={styles.action}
            />
          </View>
        </View>
      )}
    </OfferCardFrame>
  );
});

function Facts({ surface, capacity, childrenCapacity, ...ratePlan }: OfferCardProps["ratePlan"]) {
  const bedding = formatServerText(useIntl(), ratePlan.bedding);
  const bullet = (
    <DSText aria-hidden typo="body4_neutral">
      •
    </DSText>
  );
  return (
    <View style={styles.facts}>
      {!!surface && <DSText typo="body4_neutral">{surface}</DSText>}
      {!!bedding && (
        <View style={styles.fact}>
          {bullet}
          <DSText typo="body4_neutral">{bedding}</DSText>
        </View>
      )}
      {!!capacity && (
        <View style={styles.fact}>
          {bullet}
          <DSIcon name="user" size={13} />
          <GuestCount icon="user" count={capacity} />
        </View>
      )}
      {!!childrenCapacity && (
        <View style={styles.fact}>
          {bullet}
          <DSIcon name="children" size={13} />
          <GuestCount icon="children" count={childrenCapacity} />
        </View>
      )}
    </View>
  );
}

const BUTTON_HEIGHT = 52;
const PADDING = 16;

const styles = StyleSheet.create({
  glow: { flex: 1 },
  photo: {
    width: "100%",
    height: 200,
    borderTopLeftRadius: radius.md,
    borderTopRightRadius: radius.md,
    backgroundColor: colors.shadowBlack10,
  },
  pill: { position: "absolute", top: 12, left: 12 },
  content: { padding: PADDING, gap: 16 },
  facts: { flexDirection: "row", flexWrap: "wrap", gap: 4, marginTop: 4 },
  packaged: { marginTop: 4 },
  fact: { flexDirection: "row", alignItems: "center", gap: 4 },
  divider: { height: 1, backgroundColor: colors.shadowBlack10 },
  // Beside long German terms the price has no room on most phones: it goes below them.
  terms: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    justifyContent: "flex-end",
    gap: 12,
  },
  termLines: { flex: 1, minWidth: 140 },
  buttons: { flexDirection: "row", gap: 12 },
  buttonsPlace: { height: BUTTON_HEIGHT },
  details: { width: 110 },
  action: { flex: 1 },
  soldOut: { ...StyleSheet.absoluteFill, justifyContent: "flex-end" },
  veil: {
    ...StyleSheet.absoluteFill,
    borderRadius: radius.md,
    backgroundColor: colors.pureCloud,
    opacity: 0.45,
  },
  soldOutPill: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
  },
  soldOutButtons: { padding: PADDING },
});
