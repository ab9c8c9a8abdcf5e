import { useRef, useState, type RefObject } from "react";
import { StyleSheet, View } from "react-native";

import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { colors } from "@/design-system/theme/tokens";
import { WebView, type WebViewHandle, type WebViewProps } from "@/platform/web-view";

import { FailurePage } from "./FailurePage";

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
        <FailurePage
          style={StyleSheet.absoluteFill}
          onRetry={() => {
            setStatus("loading");
            view.current?.reload();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.pureCloud },
});
