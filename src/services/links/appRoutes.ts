/** The addresses that the router opens by itself. A link to any other goes through the link rules. */
const APP_ROUTES = [
  "",
  "explore",
  "reservations",
  "lumivale",
  "favorites",
  "profile",
  "confirm",
  "ai-assistant",
  "debug",
  "debug/environment",
  "debug/remoteConfig",
  "debug/abTesting",
  "e2e",
  "giftcard",
  "hotel/[slug]",
  "hotel/daypass",
  "hotel/gallery",
  "live-activity-cart",
  "profile/login",
  "profile/register",
  "profile/preferences",
  "profile/details",
  "profile/forgotPassword",
  "profile/resetPassword",
  "profile/contact",
  "profile/howItWorks",
  "profile/legal",
  "reservation/details",
  "reservation/review",
  "reservation/csContact",
  "search/searchEngine",
  "search/searchDate",
  "search/searchFilter",
] as const;

const isGroup = (segment: string) => /^\(.*\)$/.test(segment);

const TABS = ["", "explore", "reservations", "lumivale", "favorites", "profile"];

/** Of the addresses above: those of the tabs, which lie beneath every other screen. */
export const isTabRoute = (path: string): boolean =>
  TABS.includes(
    path
      .split("/")
      .filter((segment) => !isGroup(segment))
      .join("/"),
  );

/** Groups, as in "(tabs)/profile", add nothing to an address. */
export function isAppRoute(path: string): boolean {
  const segments = path.split("/").filter((segment) => segment !== "" && !isGroup(segment));
  return APP_ROUTES.some((route) => {
    const expected = route.split("/").filter(Boolean);
    return (
      expected.length === segments.length &&
      expected.every((segment, index) => segment === "[slug]" || segment === segments[index])
    );
  });
}
