import { settings } from "@/settings";

const toHosts = (list: string) =>
  list
    .split(",")
    .map((host) => host.trim().toLowerCase())
    .filter((host) => host !== "");

const BRAND_HOSTS = toHosts(settings.linkHosts);
const ATTRIBUTION_HOSTS = toHosts(settings.attributionLinkHosts);

/** The brand's own web sites, whose pages the app shows itself. */
export const isBrandHost = (host = ""): boolean => BRAND_HOSTS.includes(host.toLowerCase());

export const isBrandPage = (link: string): boolean => isBrandHost(/^https?:\/\/([^/?#]*)/i.exec(link)?.[1]);

/** On the app's scheme or on one of those sites. A link without a scheme is a path of the app. */
export function isOwnLink(link: string): boolean {
  const [, scheme = "zelmor", host] = /^([a-z][a-z\d+.-]*):(?:\/\/([^/?#]*))?/i.exec(link) ?? [];
  return /^https?$/i.test(scheme) ? isBrandHost(host) : scheme.toLowerCase() === "zelmor";
}

/** Their links say nothing until the attribution service has resolved them. */
export const isAttributionHost = (host = ""): boolean => ATTRIBUTION_HOSTS.includes(host.toLowerCase());
