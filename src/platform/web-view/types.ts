import type { Ref } from "react";

/**
 * The app's scripts in a page, and the page's way to the app: it posts texts with
 * `window.ReactNativeWebView.postMessage(text)`. Frames inside the page take no part in it.
 */
export interface PageBridge {
  /**
   * Any address of each site that takes part. Pages of every other origin get neither script, and their messages are
   * dropped.
   */
  sites: readonly string[];
  /** Runs at every page load, before the page's own content. */
  scriptBeforeContent?: string;
  /** Runs at every page load, once the page is there. */
  scriptAfterLoad?: string;
  onMessage?: (text: string) => void;
}

export interface WebViewHandle {
  /** Opens a web page in the place of the one shown, and a link to another app in that app. */
  load(address: string): void;
  reload(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** The first page; a new address is opened in the place of the page shown. */
  address: string;
  bridge?: PageBridge;
  /** Asked whenever the page is about to give way to another; false keeps it. */
  shouldLoad?: (address: string) => boolean;
  /** After every page, also after one that failed. */
  onLoadEnd?: () => void;
  /**
   * The page could not be loaded, or the system has thrown it away; what shows is blank. Browsers show a page of their
   * own instead.
   */
  onLoadError?: () => void;
}
