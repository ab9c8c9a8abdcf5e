import { act, render } from "@testing-library/react";
import { createRef } from "react";
import type { WebViewProps as SystemWebViewProps } from "react-native-webview";

import { WebView } from "./index.native";
import type { WebViewHandle, WebViewProps } from "./types";

let kit: SystemWebViewProps;
let view: object;
const mockReload = jest.fn();
jest.mock("react-native-webview", () => {
  const { Component } = jest.requireActual<typeof import("react")>("react");
  class SystemWebView extends Component<SystemWebViewProps> {
    reload = mockReload;
    render() {
      kit = this.props;
      view = this;
      return null;
    }
  }
  return { WebView: SystemWebView };
});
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

beforeEach(() => mockReload.mockClear());

test.each([
  ["iOS", "onContentProcessDidTerminate", true],
  ["Android, whose view can't load any more", "onRenderProcessGone", false],
] as const)("a page thrown away by the system can be loaded again: %s", async (_, event, keepsView) => {
  const handle = createRef<WebViewHandle>();
  const onLoadError = jest.fn();
  await show({ ref: handle, onLoadError });
  const first = view;

  await act(() => kit[event]?.({} as never));
  expect(onLoadError).toHaveBeenCalledTimes(1);
  await act(() => handle.current?.reload());
  expect([view === first, mockReload.mock.calls.length]).toEqual([keepsView, keepsView ? 1 : 0]);
  await act(() => handle.current?.reload());
  expect(mockReload).toHaveBeenCalledTimes(keepsView ? 2 : 1);
});
