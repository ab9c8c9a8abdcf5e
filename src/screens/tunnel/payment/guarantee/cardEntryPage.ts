/** The page of the card guarantee's provider, which stores the card and tells the app its token. */
import { originOf } from "@/platform/web-view/origin";
import { settings } from "@/settings";

export type CardEntry =
  { kind: "stored"; pciToken: string; cardType: string | null } | { kind: "refused"; reason: string };

/** The page tells its outcome in the data of three elements; without the one named "error" it has none yet. */
export const CARD_ENTRY_SCRIPT = `
(function () {
  var error = document.getElementById("error");
  if (!error) return;
  var reason = document.getElementById("reason");
  var token = document.getElementById("pciToken");
  window.ReactNativeWebView.postMessage(JSON.stringify({
    reason: reason ? reason.dataset.reason : undefined,
    pciToken: token ? token.dataset.pcitoken : undefined,
    error: error.dataset.error,
  }));
})();`;

const textOf = (value: unknown): string => (typeof value === "string" ? value : "");

/** Nothing for whatever else a page may post. */
export function readCardEntry(message: string): CardEntry | undefined {
  let said: Record<string, unknown>;
  try {
    said = Object(JSON.parse(message));
  } catch {
    return undefined;
  }
  const pciToken = textOf(said.pciToken);
  if (said.error === "false" && pciToken) {
    return { kind: "stored", pciToken, cardType: textOf(said.cardType) || null };
  }
  if (said.error === "true" && said.reason !== null) return { kind: "refused", reason: textOf(said.reason) };
  return undefined;
}

/**
 * Whose messages count: the page that the server named, and the brand's own, which may show the outcome. Anybody else could
 * say "stored". Unencrypted pages take part in local runs alone, from the local back end.
 */
export function getCardEntrySites(address: string): string[] {
  const brand = originOf(settings.webHost);
  return [address, settings.webHost].filter(
    (site) => site.startsWith("https://") || (originOf(site) === brand && brand?.startsWith("http://")),
  );
}
