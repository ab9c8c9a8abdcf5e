import { StyleSheet, View } from "react-native";

import { useToday } from "@/design-system/calendars/useToday";
import { UserAvatar } from "@/design-system/display/UserAvatar";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";
import { formatLocalized, parseISODate } from "@/i18n/dates";
import { useIntl } from "@/i18n/intl";

interface PreviewCommentCardProps {
  firstName: string;
  ratingText: string;
  comment: string;
  isNotAnonymous: boolean;
}

/** The review as others will read it. */
export function PreviewCommentCard({
  firstName,
  ratingText,
  comment,
  isNotAnonymous,
}: PreviewCommentCardProps) {
  const { formatMessage } = useIntl();
  const today = useToday();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <UserAvatar isSmall guestFirstName={isNotAnonymous ? firstName : undefined} />
        <View style={styles.guest}>
          <DSText typo="title6" numberOfLines={1}>
            {isNotAnonymous ? firstName : formatMessage({ id: "hotel.reviews.name.anonymous" })}
          </DSText>
          <DSText typo="body4_neutral" color="shadowBlack60">
            {formatLocalized(parseISODate(today), "MMM yyyy")}
          </DSText>
        </View>
        <DSText typo="body4_focus">{ratingText}</DSText>
      </View>
      <DSText typo="body3_neutral" color="shadowBlack80">
        {comment}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: radius.sm,
    backgroundColor: colors.pureCloud,
    ...shadows[100],
  },
  head: { flexDirection: "row", alignItems: "center", gap: 8 },
  guest: { flex: 1 },
});
