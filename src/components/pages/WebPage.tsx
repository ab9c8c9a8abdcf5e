import { useRef, useState, type RefObject } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { WebView, type WebViewHandle, type WebViewProps } from "@/platform/web-view";

interface WebPageProps extends Pick<WebViewProps, "address" | "bridge" | "shouldLoad"> {
  viewRef?: RefObject<WebViewHandle | null>;
  /** While false, no page is loaded yet. */
  isReady?: boolean;
}

/** A web page that fills the screen: covered until it shows, and with a way to try again when it can't be loaded. */
export function WebPage({ viewRef, isReady = true, ...page }: WebPageProps) {
  const ownRef = useRef<WebViewHandle>(null);
  const view = viewRef ?? ownRef;
  const [status, setStatus] = useState<"loading" | "shown" | "failed">("loading");

  return (
    <View style={styles.page}>
      {isReady && (
        <WebView
          ref={view}
          {...page}
          // A failed load ends too.
          onLoadEnd={() => setStatus((current) => (current === "loading" ? "shown" : current))}
          onLoadError={() => setStatus("failed")}
        />
      )}
      <LoadingOverlay isLoading={status === "loading"} />
      {status === "failed" && (
        <LoadFailure
          onRetry={() => {
            setStatus("loading");
            view.current?.reload();
          }}
        />
      )}
    </View>
  );
}

function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.failure}>
      <DSText typo="title2" color="shadowBlack80" style={styles.text}>
        {formatMessage({ id: "common.message.error.occurred" })}
      </DSText>
      <DSButton label={formatMessage({ id: "search.serverError.retry" })} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
  failure: {
    position: "absolute",
    inset: 0,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 20,
    backgroundColor: colors.pureCloud,
  },
  text: { textAlign: "center" },
});
