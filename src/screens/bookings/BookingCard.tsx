import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { DSBookingStatus } from "@/components/booking-card/DSBookingStatus";
import { isBookingConfirmed } from "@/constants/bookingMarkings";
import { DSButton } from "@/design-system/buttons/DSButton";
import { Pressable } from "@/design-system/buttons/Pressable";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { HotelPhoto } from "@/design-system/media/HotelPhoto";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { toCapitals } from "@/i18n/capitals";
import { formatLocalizedDate, parseISODate } from "@/i18n/dates";
import type { Formatter } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";
import { getStayBounds } from "@/services/bookings/stayHours";
import { openReview } from "@/services/navigation/openReview";

import { BookingMenu } from "./BookingMenu";
import type { useOpenBooking } from "./useOpenBooking";

interface BookingCardProps {
  booking: TunnelBookingDTO;
  /** Of a stay that is over: it can be taken out of the history. */
  isPast?: boolean;
  onOpen: ReturnType<typeof useOpenBooking>;
  onRemove: (bookingUuid: string) => Promise<void>;
}

export function BookingCard({ booking, isPast = false, onOpen, onRemove }: BookingCardProps) {
  const intl = useIntl();
  const { formatMessage, locale } = intl;
  const { bookingUuid, hotel, offer } = booking;
  const isLumivale = !!offer?.lumivaleOfferThematics?.length;
  const title = (isLumivale ? offer.offerName : hotel?.name) || booking.bookingReference;
  const photo = hotel?.mainPhoto;
  const { start, end } = getStayBounds(booking);
  const day = start.day && formatDay(start.day, intl);
  /** Every card has the same buttons: heard alone, each says of which stay. */
  const ofStay = (label: string) => [label, title, day].filter(Boolean).join(", ");
  const cancel = formatMessage({ id: "profile.cancel-booking" });
  const review = formatMessage({ id: "review.title" });
  const details = formatMessage({ id: "page.partners.details" });

  return (
    <View style={styles.card}>
      <Pressable role="link" onPress={() => onOpen({ booking, origin: "card" })}>
        {!!photo && (
          <View aria-hidden>
            <HotelPhoto path={photo} width={828} alt="booking-hotel-picture" style={styles.cover} />
          </View>
        )}
        {isLumivale && <LumivaleBadge isOverPhoto={!!photo} />}
        <View style={styles.content}>
          <DSText typo="title4" numberOfLines={1} style={isPast && styles.besideMenu}>
            {title}
          </DSText>
          <View style={styles.row}>
            <StarRatingRow count={hotel?.starRating} size={15} />
            <DSText typo="captionMedium" color="shadowBlack80" numberOfLines={1} style={styles.place}>
              {isLumivale ? hotel?.name : hotel?.city}
            </DSText>
          </View>
          <StayTime day={day} start={start.time} end={end.time} />
          <DSBookingStatus booking={booking} isDisabled={isPast} />
        </View>
      </Pressable>
      {isPast && (
        <View style={[styles.menu, !!photo && styles.menuUnderPhoto]}>
          <BookingMenu ofStay={ofStay} onRemove={() => onRemove(bookingUuid)} />
        </View>
      )}
      {isBookingConfirmed(booking) && (
        <View style={styles.actions}>
          {booking.isCancellable && (
            <DSButton
              size="small"
              variant="outlined"
              leftIcon="trash"
              testID={testIds.bookingCard.cancelButton}
              // Not "common.button.label.cancel": beside a question, many languages say "Back" for it.
              label={toCapitals(cancel, locale)}
              aria-label={ofStay(cancel)}
              horizontalPadding={8}
              style={styles.action}
              onPress={() => onOpen({ booking, origin: "cancel_button" })}
            />
          )}
          {!!booking.reviewUuid && (
            <DSButton
              size="small"
              variant="outlined"
              label={review}
              aria-label={ofStay(review)}
              horizontalPadding={8}
              style={styles.action}
              onPress={() => openReview(booking)}
            />
          )}
          <DSButton
            size="small"
            leftIcon="edit"
            style={styles.action}
            label={toCapitals(details, locale)}
            aria-label={ofStay(details)}
            horizontalPadding={8}
            onPress={() => onOpen({ booking, origin: "modify_button" })}
          />
        </View>
      )}
    </View>
  );
}

function LumivaleBadge({ isOverPhoto }: { isOverPhoto: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <LumivaleGradient style={[styles.badge, isOverPhoto ? styles.badgeOverPhoto : styles.loneBadge]}>
      <DSText typo="body4_focus" color="pureCloud">
        {formatMessage({ id: "common.label.lumivale" })}
      </DSText>
      <DSIcon name="lumivaleStars_fill" size={15} color="pureCloud" />
    </LumivaleGradient>
  );
}

function StayTime({ day, start, end }: { day?: string; start?: string; end?: string }) {
  return (
    <View style={styles.row}>
      {!!day && <DSText typo="captionMedium_focus">{day}</DSText>}
      {!!start && (
        <>
          <View style={styles.dot} />
          <DSText typo="captionMedium_focus">{`${start} - ${end}`}</DSText>
        </>
      )}
    </View>
  );
}

function formatDay(day: string, { formatDate, locale }: Formatter): string {
  if (locale.startsWith("zh")) return formatLocalizedDate(parseISODate(day));
  // English is read in Britain and America, which put day and month in different orders.
  const month = locale.startsWith("en") ? "short" : "2-digit";
  // A day, not a moment: the device's time zone mustn't move it.
  return formatDate(day, { day: "2-digit", month, year: "numeric", timeZone: "UTC" });
}

const COVER_HEIGHT = 200;

const styles = StyleSheet.create({
  card: { borderRadius: radius.sm, backgroundColor: colors.pureCloud, ...shadows[100] },
  cover: { height: COVER_HEIGHT, borderTopLeftRadius: radius.sm, borderTopRightRadius: radius.sm },
  badge: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: radius.full,
  },
  badgeOverPhoto: { position: "absolute", top: 14, right: 14 },
  loneBadge: { alignSelf: "flex-start", marginTop: 16, marginLeft: 16 },
  content: { gap: 8, padding: 16 },
  besideMenu: { marginRight: 28 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  place: { flexShrink: 1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.shadowBlack40 },
  menu: { position: "absolute", top: 16, right: 4 },
  menuUnderPhoto: { top: COVER_HEIGHT + 16 },
  actions: { flexDirection: "row", gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  action: { flex: 1 },
});
