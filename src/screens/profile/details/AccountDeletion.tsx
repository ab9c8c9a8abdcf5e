import { ScrollView, StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import type { AuthData } from "@/stores/useAuthStore";
import { useUserStore } from "@/stores/useUserStore";

import { useAccountDeletion } from "./useAccountDeletion";

interface AccountDeletionProps {
  userData: AuthData;
  /** While a detail is being changed. */
  isDisabled: boolean;
}

export function AccountDeletion({ userData, isDisabled }: AccountDeletionProps) {
  const { formatMessage } = useIntl();
  const hasAsked = useUserStore((state) => state.hasUserDeleteAccount);
  const { step, isBusy, ask, remove, cancel } = useAccountDeletion(userData);
  const isDeleting = step === "deleting";

  return (
    <View style={styles.deletion}>
      {hasAsked ? (
        <DSText typo="title6" color="shadowBlack80">
          {formatMessage({ id: "profile.deleteaccount.confirmation" })}
        </DSText>
      ) : (
        <DSLink
          size="large"
          role="button"
          label="profile.deleteaccount.cta"
          disabled={isDisabled || isBusy}
          onPress={() => void ask()}
        />
      )}
      {step === "hasBookings" && (
        <SpokenText typo="body3_focus" color="hotTangerine">
          {formatMessage({ id: "profile.deleteaccount.error.futurebookings" })}
        </SpokenText>
      )}
      <DSModalCustom
        label={formatMessage({ id: "profile.deleteaccount.cta" })}
        isVisible={step === "confirming" || isDeleting}
        onClose={cancel}
      >
        <ScrollView contentContainerStyle={styles.sheet}>
          <DSText typo="title2" role="heading" style={styles.centred}>
            {formatMessage({ id: "common.sure.cta" })}
          </DSText>
          <DSText typo="body3_neutral" style={styles.centred}>
            {formatMessage({ id: "profile.deleteaccount.details" })}
          </DSText>
          <View style={styles.buttons}>
            <DSButton
              label={formatMessage({ id: "profile.deleteaccount.cta" })}
              isInactive={isDeleting}
              isLoading={isDeleting}
              onPress={() => void remove()}
            />
            <DSButton
              variant="outlined"
              label={formatMessage({ id: "common.button.label.cancel" })}
              isDisabled={isDeleting}
              onPress={cancel}
            />
          </View>
        </ScrollView>
      </DSModalCustom>
    </View>
  );
}

const styles = StyleSheet.create({
  deletion: { alignItems: "flex-start", gap: 12, paddingTop: 28 },
  sheet: { gap: 16, paddingHorizontal: 20, paddingBottom: 24 },
  centred: { textAlign: "center" },
  buttons: { gap: 16, paddingTop: 8 },
});
