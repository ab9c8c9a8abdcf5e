import { lazy } from "react";
import { StyleSheet, View } from "react-native";

import type { TunnelBookingDTO } from "@/api/schemas/booking";
import { LateSheet } from "@/components/LateSheet";
import { isBookingPending } from "@/constants/bookingMarkings";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors, shadows } from "@/design-system/theme/tokens";
import { useDisclosure } from "@/hooks/useDisclosure";
import { useIntl } from "@/i18n/intl";

import { EcardBannerPicture } from "./EcardDrawings";

const ShareExperienceModal = lazy(async () => ({
  default: (await import("./ShareExperienceModal")).ShareExperienceModal,
}));

/** Nobody is invited to a stay that is over, or that its hotel hasn't confirmed. */
export const canShareBooking = (booking: TunnelBookingDTO): boolean =>
  booking.isActive && !booking.isPassed && !isBookingPending(booking);

/** Sends an e-card about a booking. */
export function ShareExperienceBanner({ booking }: { booking: TunnelBookingDTO }) {
  const { formatMessage } = useIntl();
  const sheet = useDisclosure();
  if (!canShareBooking(booking)) return null;
  return (
    <>
      <Touchable onPress={sheet.open} style={styles.banner}>
        <View style={styles.picture}>
          <EcardBannerPicture />
        </View>
        <DSText typo="body3_bold" style={styles.text}>
          {formatMessage({ id: "common.shareExperience" })}
        </DSText>
      </Touchable>
      <LateSheet isOpen={sheet.isOpen}>
        <ShareExperienceModal
          bookingUuid={booking.bookingUuid}
          isVisible={sheet.isOpen}
          onClose={sheet.close}
        />
      </LateSheet>
    </>
  );
}

const styles = StyleSheet.create({
  banner: {
    minHeight: 96,
    marginTop: 4,
    justifyContent: "center",
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.pureCloud,
    ...shadows[50],
  },
  picture: { position: "absolute", top: 0, right: 0, overflow: "hidden", borderRadius: 8 },
  text: { width: "60%" },
});
