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

/** Their links say nothing until the attribution service has resolved them. */
export const isAttributionHost = (host = ""): boolean => ATTRIBUTION_HOSTS.includes(host.toLowerCase());
