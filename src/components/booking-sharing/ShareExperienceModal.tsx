import { StyleSheet, View } from "react-native";

import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { useIntl } from "@/i18n/intl";

import { EcardForm } from "./EcardForm";
import { EcardSent } from "./EcardSent";
import { useEcard } from "./useEcard";

interface ShareExperienceModalProps {
  bookingUuid: string;
  isVisible: boolean;
  onClose: () => void;
}

/** Invites somebody to a stay. What the guest has typed is still there when the sheet opens again, unless it was sent. */
export function ShareExperienceModal({ bookingUuid, isVisible, onClose }: ShareExperienceModalProps) {
  const ecard = useEcard(bookingUuid, isVisible);

  return (
    <DSModalCustom
      label={useIntl().formatMessage({ id: "common.shareExperience" })}
      isVisible={isVisible}
      mode="full"
      avoidsKeyboard={false}
      onClose={onClose}
      onEventClose={() => {
        if (ecard.receiver !== undefined) ecard.startAnew();
      }}
    >
      <View style={styles.content}>
        {ecard.receiver === undefined ? (
          <EcardForm ecard={ecard} />
        ) : (
          <EcardSent receiver={ecard.receiver} onBack={onClose} />
        )}
        <LoadingOverlay isLoading={ecard.isSending} />
      </View>
    </DSModalCustom>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
