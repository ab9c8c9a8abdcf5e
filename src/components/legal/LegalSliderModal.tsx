import { StyleSheet, View } from "react-native";

import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { useIntl } from "@/i18n/intl";
import { HtmlView } from "@/platform/html-view";
import { useLegalArticle } from "@/queries/useLegalArticle";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import { FailurePage } from "../pages/FailurePage";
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
    <DSModalCustom
      label={useIntl().formatMessage({
        id: type === "terms" ? "common.myProfile.GTU" : "common.myProfile.privatePolicy",
      })}
      isVisible={isVisible}
      mode="full"
      onClose={onClose}
    >
      <LegalText type={type} />
    </DSModalCustom>
  );
}

function useArticle(type: LegalSliderModalProps["type"]) {
  const { domain } = useRemoteConfig();
  return useLegalArticle(type === "terms" ? "terms-privacy" : "data-privacy", domain);
}

/** A load that had failed before the sheet opened starts again with it. */
function LegalText({ type }: Pick<LegalSliderModalProps, "type">) {
  const { locale } = useIntl();
  const { data, error, isFetching, refetch } = useArticle(type);
  if (data) return <HtmlView html={legalPage(data, locale)} />;
  return (
    <View style={styles.place}>
      {error && <FailurePage error={error} onRetry={() => void refetch()} />}
      <LoadingOverlay isLoading={isFetching} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { flex: 1 } });
