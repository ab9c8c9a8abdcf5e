import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { HtmlView } from "@/platform/html-view";
import { useLegalArticle } from "@/queries/useLegalArticle";
import { useRemoteConfig } from "@/services/market/remoteConfig";

import { legalPage } from "./legalPage";

interface LegalSliderModalProps {
  isVisible: boolean;
  /** The terms of use, or what happens with the guest's data. */
  type: "terms" | "data";
  onClose: () => void;
}

/** A legal text over the whole screen. It begins to load with the screen that offers it. */
export function LegalSliderModal({ isVisible, type, onClose }: LegalSliderModalProps) {
  useArticle(type);
  return (
    <DSModalCustom isVisible={isVisible} mode="full" onClose={onClose}>
      <LegalText type={type} />
    </DSModalCustom>
  );
}

function useArticle(type: LegalSliderModalProps["type"]) {
  const { locale } = useIntl();
  const { domain } = useRemoteConfig();
  return useLegalArticle(type === "terms" ? "terms-privacy" : "data-privacy", domain, locale);
}

/** A load that had failed before the sheet opened starts again with it. */
function LegalText({ type }: Pick<LegalSliderModalProps, "type">) {
  const { formatMessage, locale } = useIntl();
  const { data, isFetching, refetch } = useArticle(type);
  if (data) return <HtmlView html={legalPage(data.text, locale)} />;
  return (
    <View style={styles.place}>
      <DSText typo="title4" role="alert" style={styles.message}>
        {formatMessage({ id: "common.message.error.occurred" })}
      </DSText>
      <DSButton
        size="small"
        label={formatMessage({ id: "search.serverError.retry" })}
        onPress={() => void refetch()}
        style={styles.button}
      />
      <LoadingOverlay isLoading={isFetching} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", justifyContent: "center", gap: 24, padding: 32 },
  message: { textAlign: "center" },
  button: { width: "auto", minWidth: 160 },
});
