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

/** Android's view tries to load these, too, when our answer is late. */
const isForOtherApp = (url: string): boolean => url !== "" && !INSIDE.test(url);

export function WebView({ ref, address, bridge, shouldLoad, onLoadEnd, onLoadError }: WebViewProps) {
  const view = useRef<SystemWebView>(null);
  const [leave] = useState(createLeave);
  const [start, setStart] = useState({ source: address, address, count: 0 });
  if (start.source !== address) setStart({ ...start, source: address, address });
  /** The last page that is there for whoever asks, unlike one that a form has opened. */
  const lastPage = useRef(address);
  /** Whether the view has asked about the page that is on its way. Android's doesn't ask about a form's. */
  const isAskedFor = useRef(true);
  /** Whether Android's view can't load again what has failed: it sends no form again, and nothing without its process. */
  const isSpent = useRef(false);
  useEffect(() => {
    lastPage.current = address;
    isAskedFor.current = true;
  }, [address]);

  function load(next: string): void {
    if (originOf(next)) view.current?.injectJavaScript(`location.assign(${JSON.stringify(next)}); true;`);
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
    isAskedFor.current = true;
    isSpent.current = false;
    setStart({ ...start, address: lastPage.current, count: start.count + 1 });
  }

  useImperativeHandle(ref, () => ({
    load,
    reload() {
      if (isSpent.current) return startAnew();
      isAskedFor.current = true;
      view.current?.reload();
    },
  }));

  function follow(request: PageRequest): boolean {
    const { url, navigationType } = request;
    const isInFrame = isFrameInPage(request);
    // An iPhone's way to load again what a form has opened. It could pay a second time.
    if (navigationType === "formresubmit") {
      startAnew();
      return false;
    }
    if (INSIDE.test(url)) {
      const isLoaded = isInFrame || (shouldLoad?.(url) ?? true);
      if (isLoaded && !isInFrame && originOf(url) && !navigationType?.startsWith("form")) {
        lastPage.current = url;
        isAskedFor.current = true;
      }
      return isLoaded;
    }
    void leaveTo(request);
    return false;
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
        isAskedFor.current = false;
        if (!isForOtherApp(nativeEvent.url)) return;
        // Android's page of error codes has taken the place of the one with the link.
        if (nativeEvent.canGoBack) view.current?.goBack();
        else startAnew();
      }}
      onLoadEnd={onLoadEnd}
      onError={(event) => {
        // The kit would draw a page of error codes.
        event.preventDefault();
        if (isForOtherApp(event.nativeEvent.url)) return;
        isSpent.current = Platform.OS === "android" && !isAskedFor.current;
        onLoadError?.();
      }}
      // The system ends the page's process when memory is short, mostly while the guest is in another app.
      onContentProcessDidTerminate={onLoadError}
      onRenderProcessGone={() => {
        isSpent.current = true;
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
