import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { getBookingStatus, isBookingPending } from "@/constants/bookingMarkings";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, type ColorToken } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface DSBookingStatusProps {
  booking: Pick<TunnelBookingDTO, "marking">;
  /** Of a stay that is over. */
  isDisabled?: boolean;
}

interface Look {
  pill: ColorToken;
  text: ColorToken;
  icon: ColorToken;
}

const GREY: Look = { pill: "shadowBlack80", text: "pureCloud", icon: "shadowBlack80" };
const CONFIRMED: Look = { pill: "smartBlue", text: "pureCloud", icon: "smartBlue" };
const PENDING: Look = { pill: "sunshineYellow", text: "shadowBlack", icon: "smartBlue" };

/** How a booking stands, for those markings that mean something to a guest. */
export function DSBookingStatus({ booking, isDisabled = false }: DSBookingStatusProps) {
  const { formatMessage } = useIntl();
  const status = getBookingStatus(booking);
  if (!status) return null;
  const isConfirmed = status === "reservation.marking.confirmed";
  const isPending = isBookingPending(booking);
  const look = isDisabled ? GREY : isConfirmed ? CONFIRMED : isPending ? PENDING : GREY;
  return (
    <View style={[styles.pill, { backgroundColor: colors[look.pill] }]}>
      <View style={styles.badge}>
        <DSIcon name={isConfirmed || isPending ? "check" : "circle-info"} size={16} color={look.icon} />
      </View>
      <DSText typo="captionMedium_focus" color={look.text}>
        {formatMessage({ id: status })}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingVertical: 4,
    paddingLeft: 6,
    paddingRight: 10,
    borderRadius: radius.full,
  },
  badge: {
    width: 14,
    height: 14,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 7,
    backgroundColor: colors.pureCloud,
  },
});
