import { useEffect, useImperativeHandle, useRef, useState } from "react";
import { Platform } from "react-native";
import { KeyboardAvoidingView } from "react-native-keyboard-controller";
import { WebView as SystemWebView } from "react-native-webview";

import { createLeave } from "./leave";
import { originOf, originsOf, takesPart } from "./origin";
import { openOtherApp } from "./otherApps";
import { isFrameInPage, type PageRequest } from "./requests";
import type { PageBridge, WebViewProps } from "./types";

export type { PageBridge, WebViewHandle, WebViewProps } from "./types";

/** What a view loads itself: web pages, and what they write. */
const INSIDE = /^(https?|about|blob|data):/i;

export function WebView({ ref, address, bridge, shouldLoad, onLoadEnd, onLoadError }: WebViewProps) {
  const view = useRef<SystemWebView>(null);
  const [leave] = useState(createLeave);
  const [start, setStart] = useState({ source: address, address, count: 0 });
  if (start.source !== address) setStart({ ...start, source: address, address });
  /** The last page that is there for whoever asks, unlike one that a form has opened. */
  const lastPage = useRef(address);
  /** What Android's view loads all the same when our answer is late. */
  const refused = useRef<string>(undefined);
  const hasEnded = useRef(false);
  useEffect(() => void (lastPage.current = address), [address]);

  /** From any page, also from Android's own of error codes, which `replace` leaves out of the way back. */
  const go = (way: "assign" | "replace", next: string) =>
    view.current?.injectJavaScript(`location.${way}(${JSON.stringify(next)}); true;`);

  function load(next: string): void {
    if (originOf(next)) go("assign", next);
    else void leaveTo({ url: next, isTopFrame: true });
  }
  async function leaveTo(request: PageRequest): Promise<void> {
    const isAllowed = await leave.take(request);
    const { isOpened, page } = await openOtherApp(request.url, isAllowed);
    if (isOpened) return;
    if (isAllowed) leave.giveBack();
    if (page && !isFrameInPage(request)) load(page);
  }

  /** What the page keeps for this visit is lost with the old view. */
  function startAnew(): void {
    hasEnded.current = false;
    setStart({ ...start, address: lastPage.current, count: start.count + 1 });
  }

  useImperativeHandle(ref, () => ({
    load,
    reload() {
      if (hasEnded.current) startAnew();
      // Android's `reload` does nothing, and says nothing, where a form has failed.
      else if (Platform.OS === "android") go("replace", lastPage.current);
      else view.current?.reload();
    },
  }));

  function follow(request: PageRequest): boolean {
    const isLoaded = isForView(request);
    refused.current = isLoaded ? undefined : request.url;
    return isLoaded;
  }
  function isForView(request: PageRequest): boolean {
    const { url, navigationType } = request;
    // An iPhone's way to load again what a form has opened. It could pay a second time.
    if (navigationType === "formresubmit") {
      startAnew();
      return false;
    }
    if (!INSIDE.test(url)) {
      void leaveTo(request);
      return false;
    }
    if (isFrameInPage(request)) return true;
    const isLoaded = shouldLoad?.(url) ?? true;
    if (isLoaded && originOf(url) && !navigationType?.startsWith("form")) lastPage.current = url;
    return isLoaded;
  }

  const page = (
    <SystemWebView
      key={start.count}
      ref={view}
      source={{ uri: start.address }}
      // The kit would refuse what isn't named here before anybody is asked.
      originWhitelist={["*"]}
      // A page that asks for a window of its own gets this one.
      setSupportMultipleWindows={false}
      // Otherwise Android tells every page where the guest is, and asks nobody.
      geolocationEnabled={false}
      injectedJavaScriptBeforeContentLoaded={onPagesOf(bridge, bridge?.scriptBeforeContent)}
      injectedJavaScript={onPagesOf(bridge, bridge?.scriptAfterLoad)}
      onMessage={
        bridge &&
        (({ nativeEvent }) => {
          // The address is that of the frame which posts.
          if (takesPart(bridge, nativeEvent.url)) bridge.onMessage?.(nativeEvent.data);
        })
      }
      onTouchStart={leave.startTouch}
      onTouchEnd={leave.endTouch}
      onShouldStartLoadWithRequest={follow}
      onLoadStart={({ nativeEvent }) => {
        if (nativeEvent.url === refused.current) go("replace", lastPage.current);
      }}
      onLoadEnd={onLoadEnd}
      onError={(event) => {
        // The kit would draw a page of error codes.
        event.preventDefault();
        if (event.nativeEvent.url !== refused.current) onLoadError?.();
      }}
      // The system ends the page's process when memory is short, mostly while the guest is in another app.
      onContentProcessDidTerminate={onLoadError}
      onRenderProcessGone={() => {
        hasEnded.current = true;
        onLoadError?.();
      }}
    />
  );
  // iPhones' view makes room for the keyboard by itself.
  if (Platform.OS !== "android") return page;
  return (
    <KeyboardAvoidingView behavior="padding" automaticOffset style={FILLED}>
      {page}
    </KeyboardAvoidingView>
  );
}

const FILLED = { flex: 1 };

/**
 * The kit runs its scripts on every page, so the page itself tells whose it is: `location` is the one thing in it that
 * it can't forge.
 */
function onPagesOf(bridge: PageBridge | undefined, script: string | undefined): string | undefined {
  if (!bridge || !script) return undefined;
  return `if (${JSON.stringify(originsOf(bridge))}.includes(location.origin)) {\n${script}\n}\ntrue;`;
}
