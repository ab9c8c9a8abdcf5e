import { useState } from "react";
import { WebView } from "react-native-webview";

import { linking } from "../linking";
import { safely } from "../safely";
import { isFrameInPage, isTapped } from "../web-view/requests";
import type { HtmlViewProps } from "./types";

const LINK = /^(https?|mailto|tel):/i;

export function HtmlView({ html }: HtmlViewProps) {
  const [visit, setVisit] = useState(1);
  return (
    <WebView
      key={visit}
      source={{ html }}
      originWhitelist={["*"]}
      javaScriptEnabled={false}
      // A link that asks for a window of its own is asked about below, too.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={(request) => {
        const { url } = request;
        if (isFrameInPage(request) && !isTapped(request)) return true;
        const isLink = LINK.test(url);
        if (isLink && isTapped(request)) void safely("link of a text", () => linking.open(url));
        // The document itself.
        return !isLink && url.startsWith("about:");
      }}
      // When our answer is late, Android puts what the link leads to in the place of the text, or a page of error codes.
      onLoadStart={({ nativeEvent }) => {
        if (LINK.test(nativeEvent.url)) setVisit(visit + 1);
      }}
      // The kit would draw such a page, too.
      onError={(event) => event.preventDefault()}
    />
  );
}
