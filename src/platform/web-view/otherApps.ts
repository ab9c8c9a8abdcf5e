/** The ways out of a page inside the app: to the bank's app, the phone, the mail. */
import { linking } from "../linking";

import { originOf } from "./origin";

/**
 * What no page opens outside: other web pages, which stay inside; scripts and files; and what leads back into this app, where
 * it could end a payment that the guest doesn't see.
 */
const CLOSED =
  /^(https?|about|blob|data|javascript|file|filesystem|content|intent|adyencheckout|(.+[.+])?zelmor(\..+)?)$/i;

/**
 * Opens a page's link in the app that it is for. Resolves to the web page to show instead, if the link names one and no app
 * takes it; otherwise nothing happens then, as in a browser.
 */
export async function openOtherApp(address: string): Promise<string | undefined> {
  const { link, page } = /^intent:/i.test(address) ? readIntent(address) : { link: address };
  const scheme = /^[a-z][a-z\d+.-]*(?=:)/i.exec(link)?.[0];
  if (scheme && !CLOSED.test(scheme)) {
    const isTaken = await linking.open(link).then(
      () => true,
      () => false,
    );
    if (isTaken) return undefined;
  }
  return page;
}

/** As pages write links for Android: "intent://pay?id=1#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2F…;end". */
function readIntent(address: string): { link: string; page?: string } {
  const [, data = "", fields = ""] = /^intent:(.*)#Intent;(.*)$/is.exec(address) ?? [];
  const values: Partial<Record<string, string>> = Object.fromEntries(
    fields.split(";").map((field) => field.split(/=(.*)/s)),
  );
  const { scheme, component } = values;
  const link = scheme ? `${scheme}:${data}` : "";
  const pages = [decode(values["S.browser_fallback_url"]), link];
  return {
    // One that names a part of an app could reach what the app keeps to itself.
    link: component === undefined ? link : "",
    page: pages.find(originOf),
  };
}

function decode(text = ""): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return "";
  }
}
