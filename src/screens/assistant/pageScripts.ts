/** What the app runs in the assistant's page, and what the page says to the app. */
import type { AssistantContext } from "./assistantContext";

export const buildContextScript = (context: AssistantContext): string =>
  `window.__ZELMOR_NATIVE__ = ${JSON.stringify(context)};\ntrue;`;

/** Where the page would open a new window, it tells the app the address instead. */
export const NAVIGATION_BRIDGE_SCRIPT = `(function () {
  if (window.__zelmorNativeBridgeInstalled) return;
  window.__zelmorNativeBridgeInstalled = true;

  function navigate(address) {
    try {
      var url = new URL(address, document.baseURI).href;
      window.ReactNativeWebView.postMessage(JSON.stringify({ type: "navigate", url: url }));
    } catch (error) {}
  }

  var openWindow = window.open;
  window.open = function (address) {
    if (!address || String(address) === "") return openWindow.apply(window, arguments);
    navigate(String(address));
    return null;
  };

  document.addEventListener("click", function (event) {
    var link = event.target.closest && event.target.closest('a[href][target="_blank" i]');
    if (!link) return;
    event.preventDefault();
    navigate(link.getAttribute("href"));
  }, true);
})();
true;`;

/** The address that the page asks for; undefined for any other message. */
export function readNavigateMessage(text: string): string | undefined {
  try {
    const message = JSON.parse(text) as { type?: unknown; url?: unknown } | null;
    return message?.type === "navigate" && typeof message.url === "string" ? message.url : undefined;
  } catch {
    return undefined;
  }
}
