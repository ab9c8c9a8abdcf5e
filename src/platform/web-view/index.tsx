/**
 * A frame. What a phone's web view can do with any page, a browser allows only with pages of the app's own origin: the
 * local back end's stand-ins. Other pages show, get no script, and go where they want inside the frame.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";

import { originOf, takesPart } from "./origin";
import { openOtherApp } from "./otherApps";
import type { WebViewProps } from "./types";

export type { PageBridge, WebViewHandle, WebViewProps } from "./types";

type PageWindow = Window & typeof globalThis;

/** The page's way to the app has the same name on phones. */
const POST_MESSAGE = `window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, "*") };`;

export function WebView({ ref, address, bridge, shouldLoad, onLoadEnd }: WebViewProps) {
  const [visit, setVisit] = useState({ source: address, address, count: 0 });
  const show = (next: string) =>
    setVisit(({ count }) => ({ source: address, address: next, count: count + 1 }));
  if (visit.source !== address) show(address);
  const load = (next: string) => (originOf(next) ? show(next) : void openOtherApp(next));
  useImperativeHandle(ref, () => ({ load, reload: () => show(visit.address) }));

  return (
    <PageFrame
      key={visit.count}
      address={visit.address}
      bridge={bridge}
      onNavigate={(next) => {
        if (shouldLoad?.(next) ?? true) load(next);
      }}
      onLoadEnd={onLoadEnd}
    />
  );
}

interface PageFrameProps extends Pick<WebViewProps, "address" | "bridge" | "onLoadEnd"> {
  /** The page wants to give way to another. It stays, and the new page gets a frame of its own. */
  onNavigate: (address: string) => void;
}

function PageFrame({ address, bridge, onNavigate, onLoadEnd }: PageFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  // The empty page with which a frame begins hands its window on to a first page of the same origin.
  const prepare = useEffectEvent(() => {
    const page = frame.current?.contentWindow as PageWindow | null;
    if (!page || !bridge || !isOwn(address) || !takesPart(bridge, address)) return;
    page.eval(POST_MESSAGE);
    page.eval(bridge.scriptBeforeContent ?? "");
  });
  useLayoutEffect(() => prepare(), []);

  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source !== frame.current?.contentWindow || typeof event.data !== "string") return;
    if (bridge && takesPart(bridge, event.origin)) bridge.onMessage?.(event.data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener("message", listener);
    return () => window.removeEventListener("message", listener);
  }, []);

  function finish() {
    const page = readablePage(frame.current);
    if (page) {
      if (bridge && takesPart(bridge, page.location.href)) page.eval(bridge.scriptAfterLoad ?? "");
      holdNavigations(page, onNavigate);
    }
    onLoadEnd?.();
  }

  return <iframe ref={frame} src={address} onLoad={finish} style={STYLE} />;
}

const STYLE = { flex: 1, width: "100%", border: 0 } as const;

const isOwn = (address: string): boolean => originOf(address) === window.location.origin;

function readablePage(frame: HTMLIFrameElement | null): PageWindow | undefined {
  try {
    const page = frame?.contentWindow as PageWindow | null | undefined;
    return page && isOwn(page.location.href) ? page : undefined;
  } catch {
    // The browser keeps a page of another origin to itself.
    return undefined;
  }
}

/** Browsers without this interface follow the links inside the frame, unasked. */
function holdNavigations(page: PageWindow, onNavigate: (address: string) => void): void {
  (page as Partial<PageWindow>).navigation?.addEventListener("navigate", (event) => {
    const isLeaving = !event.destination.sameDocument && event.downloadRequest === null;
    if (!isLeaving || !event.cancelable || event.formData) return;
    event.preventDefault();
    onNavigate(event.destination.url);
  });
}
