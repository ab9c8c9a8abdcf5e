import { render } from "@testing-library/react";
import type { WebViewProps as SystemWebViewProps } from "react-native-webview";

import { WebView } from "./index.native";
import type { WebViewProps } from "./types";

let kit: SystemWebViewProps;
jest.mock("react-native-webview", () => ({
  WebView: (props: SystemWebViewProps) => {
    kit = props;
    return null;
  },
}));
jest.mock("react-native-keyboard-controller", () => ({}));

const PAGE = "https://ai.zelmor.example/?source=mobile_app";

const show = (props: Partial<WebViewProps> = {}) => render(<WebView address={PAGE} {...props} />);

/** What the kit's script leaves behind on a page. */
function runOn(address: string, script: string | undefined): unknown {
  const page: { told?: unknown } = {};
  new Function("window", "location", script ?? "")(page, new URL(address));
  return page.told;
}

test.each([
  ["the site's own page", "https://ai.zelmor.example/talk?id=4", true],
  ["its origin alone, as Android tells it", "https://ai.zelmor.example", true],
  ["another site that takes part", "https://cards.example/", true],
  ["another site of the brand", "https://www.zelmor.example/", false],
  ["the same host without encryption", "http://ai.zelmor.example/", false],
  ["another port", "https://ai.zelmor.example:8443/", false],
  ["a host that begins alike", "https://ai.zelmor.example.evil.example/", false],
  ["the site's name as a user name", "https://ai.zelmor.example@evil.example/", false],
  ["no web page", "about:blank", false],
])("scripts and messages, on %s", async (_, address, takesPart) => {
  const onMessage = jest.fn();
  const script = 'window.told = "where you are"; // a last comment';
  await show({
    bridge: {
      sites: ["https://cards.example/entry", PAGE],
      scriptBeforeContent: script,
      scriptAfterLoad: script,
      onMessage,
    },
  });

  expect(runOn(address, kit.injectedJavaScriptBeforeContentLoaded)).toBe(
    takesPart ? "where you are" : undefined,
  );
  expect(runOn(address, kit.injectedJavaScript)).toBe(takesPart ? "where you are" : undefined);
  kit.onMessage?.({ nativeEvent: { url: address, data: "hello" } } as never);
  expect(onMessage.mock.calls).toEqual(takesPart ? [["hello"]] : []);
});

test.each([
  ["a new page on Android, which says nothing of frames", {}, false],
  ["a new page on iOS", { isTopFrame: true, hasTargetFrame: true }, false],
  ["a new window on iOS", { isTopFrame: false, hasTargetFrame: false }, false],
  ["a frame inside the page", { isTopFrame: false, hasTargetFrame: true }, true],
])("%s: a refusal counts, except for frames", async (_, request, isLoaded) => {
  await show({ shouldLoad: () => false });
  expect(kit.onShouldStartLoadWithRequest?.({ url: PAGE, ...request } as never)).toBe(isLoaded);
});
