/** The ways out of a page inside the app: to the bank's app, the phone, the mail. */
import { linking } from "../linking";
import { isPaymentReturn } from "../paymentReturn";

import { originOf } from "./origin";

/**
 * What no page opens outside: other web pages, which stay inside; scripts and files; and the payment kits' own addresses and
 * those by the app's identifier, which could end a payment or a login that the guest doesn't see. Its other links come back
 * to the app from the system, as from everywhere.
 */
const CLOSED =
  /^(https?|about|blob|data|javascript|file|filesystem|content|intent|adyencheckout|stripe.*|.+[.+]zelmor(\..+)?)$/i;

const isClosed = (link: string, scheme: string): boolean => CLOSED.test(scheme) || isPaymentReturn(link);

interface Outcome {
  isOpened: boolean;
  /** The web page to show instead, if the link names one; otherwise nothing happens, as in a browser. */
  page?: string;
}

/** Opens a page's link in the app that it is for. */
export async function openOtherApp(address: string, isAllowed = true): Promise<Outcome> {
  const { link, page } = /^intent:/i.test(address) ? readIntent(address) : { link: address };
  const scheme = /^[a-z][a-z\d+.-]*(?=:)/i.exec(link)?.[0];
  if (!isAllowed || !scheme || isClosed(link, scheme)) return { isOpened: false, page };
  return linking.open(link).then(
    () => ({ isOpened: true }),
    () => ({ isOpened: false, page }),
  );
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
