import { locales } from "@/platform/locales";

/** As "FR". Every registration sends it, under the name `language`; it stays the same while the app runs. */
export const deviceCountryCode: string = locales.list()[0]?.regionCode ?? locales.country() ?? "FR";
