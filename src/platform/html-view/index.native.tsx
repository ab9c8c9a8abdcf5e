import { WebView } from "react-native-webview";

import { linking } from "../linking";
import { safely } from "../safely";
import { isFrameInPage, isTapped } from "../web-view/requests";
import type { HtmlViewProps } from "./types";

export function HtmlView({ html }: HtmlViewProps) {
  return (
    <WebView
      source={{ html }}
      originWhitelist={["*"]}
      javaScriptEnabled={false}
      // A link that asks for a window of its own is asked about below, too.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={(request) => {
        const { url } = request;
        if (isFrameInPage(request) && !isTapped(request)) return true;
        const isLink = /^(https?|mailto|tel):/i.test(url);
        if (isLink && isTapped(request)) void safely("link of a text", () => linking.open(url));
        // The document itself.
        return !isLink && url.startsWith("about:");
      }}
    />
  );
}
