import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { ParentOfferType } from "@/api/schemas/enums";
import { DSButton } from "@/design-system/buttons/DSButton";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

import { MainCardTimeslot } from "./MainCardTimeslot";

interface MainCardProps {
  booking: TunnelBookingDTO;
  /** Rooms and day passes show their hotel; anything else shows the experience. */
  offerType?: ParentOfferType;
  /** The hotel's photo is lower there. */
  isInTunnel?: boolean;
  /** Where a frame of its own stands around the card. */
  hideBorder?: boolean;
  /** Adds a way to the hotel's page. */
  onOpenHotel?: () => void;
  /** What can be done with the booking, under its dates. */
  children?: ReactNode;
}

/** What was booked, where and when: the head of a booking wherever it is shown in full. */
export function MainCard({
  booking,
  offerType,
  isInTunnel = false,
  hideBorder = false,
  onOpenHotel,
  children,
}: MainCardProps) {
  const hotelButton = onOpenHotel && <HotelButton onPress={onOpenHotel} />;
  return (
    <View style={[styles.card, hideBorder ? styles.framed : styles.outlined]}>
      {offerType === ParentOfferType.ZELMOR ? (
        <HotelTop booking={booking} height={isInTunnel ? 158 : 233}>
          {hotelButton}
        </HotelTop>
      ) : (
        <LumivaleTop booking={booking}>{hotelButton}</LumivaleTop>
      )}
      <View style={styles.content}>
        <MainCardTimeslot booking={booking} />
        {children}
      </View>
    </View>
  );
}

interface TopProps {
  booking: TunnelBookingDTO;
  children: ReactNode;
}

function HotelTop({ booking: { hotel }, height, children }: TopProps & { height: number }) {
  return (
    <View style={[styles.top, { minHeight: height }]}>
      {!!hotel?.mainPhoto && <Picture path={hotel.mainPhoto} width={828} style={StyleSheet.absoluteFill} />}
      <View style={styles.shade} />
      {hotel?.starRating > 0 && <StarRatingRow count={hotel.starRating} size={15} color="pureCloud" />}
      <DSText typo="title2" color="pureCloud" numberOfLines={2}>
        {hotel?.name}
      </DSText>
      <DSText typo="body4_neutral" color="pureCloud">
        {hotel?.address}
      </DSText>
      <View style={styles.atBottom}>{children}</View>
    </View>
  );
}

function LumivaleTop({ booking: { hotel, offer }, children }: TopProps) {
  const { formatMessage } = useIntl();
  return (
    <View style={[styles.top, styles.lumivaleTop]}>
      {!!offer?.offerPhoto && <Picture path={offer.offerPhoto} width={640} style={StyleSheet.absoluteFill} />}
      <View style={styles.shade} />
      <LumivaleGradient style={styles.pill}>
        <DSText typo="body4_focus" color="pureCloud">
          {formatMessage({ id: "common.label.lumivale" })}
        </DSText>
        <DSIcon name="lumivaleStars_fill" size={15} color="pureCloud" />
      </LumivaleGradient>
      <DSText typo="title2" color="pureCloud" numberOfLines={2}>
        {offer?.offerName}
      </DSText>
      <DSText typo="body4_focus" color="pureCloud">
        {hotel && `${hotel.name} ${"*".repeat(hotel.starRating)}`}
      </DSText>
      <DSText typo="body4_neutral" color="pureCloud" numberOfLines={1}>
        {hotel?.address}
      </DSText>
      {children}
    </View>
  );
}

function HotelButton({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <DSButton
      variant="shadow"
      size="small"
      label={formatMessage({ id: "account.booking.details.goHotel" })}
      onPress={onPress}
      style={styles.hotelButton}
    />
  );
}

const styles = StyleSheet.create({
  card: { overflow: "hidden", borderRadius: radius.sm, backgroundColor: colors.pureCloud },
  outlined: { borderWidth: 1, borderColor: colors.shadowBlack10 },
  framed: { borderRadius: radius.sm - 1 },
  top: { padding: 16, gap: 4 },
  lumivaleTop: { minHeight: 233, justifyContent: "flex-end" },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: "#29293599" },
  pill: {
    position: "absolute",
    top: 14,
    right: 14,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: radius.full,
  },
  atBottom: { marginTop: "auto" },
  hotelButton: { width: "auto", alignSelf: "flex-start", marginTop: 12 },
  content: { padding: 16, gap: 16 },
});
