import { render } from "@testing-library/react";
import type { WebViewProps } from "react-native-webview";

import { linking } from "../linking";
import { HtmlView } from "./index.native";

let kit: WebViewProps;
jest.mock("react-native-webview", () => ({
  WebView: (props: WebViewProps) => {
    kit = props;
    return null;
  },
}));

test("a text runs nothing, and its links open outside the app", async () => {
  const open = jest.spyOn(linking, "open").mockResolvedValue();
  await render(<HtmlView html="<p>Terms</p>" />);
  expect(kit.javaScriptEnabled).toBe(false);

  const loads = (url: string) => kit.onShouldStartLoadWithRequest!({ url } as never);
  expect(loads("about:blank")).toBe(true);
  expect(
    ["https://zelmor.example/legal", "mailto:a@zelmor.example", "javascript:alert(1)", "file:///etc"].map(
      loads,
    ),
  ).toEqual(Array(4).fill(false));
  expect(open.mock.calls).toEqual([["https://zelmor.example/legal"], ["mailto:a@zelmor.example"]]);
});
