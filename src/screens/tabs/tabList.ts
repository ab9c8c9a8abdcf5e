import type { IconName } from "@/design-system/icons/registry";
import type { MessageId } from "@/i18n/messages/en";

export type TabRoute = "index" | "explore" | "reservations" | "lumivale" | "favorites" | "profile";

export interface Tab {
  route: TabRoute;
  label: MessageId;
  icon: IconName;
  /** A tab without a button is still reached by navigation. */
  hasButton: boolean;
}

interface TabInputs {
  hasNewHomePage: boolean;
  isLumivaleOffered: boolean;
  isLoggedIn: boolean;
}

/** The tabs in the order of the bar. */
export function tabList({ hasNewHomePage, isLumivaleOffered, isLoggedIn }: TabInputs): Tab[] {
  return [
    hasNewHomePage
      ? { route: "index", label: "common.home", icon: "home", hasButton: true }
      : { route: "index", label: "common.menu.search", icon: "search", hasButton: true },
    { route: "explore", label: "tab.explorer", icon: "map", hasButton: hasNewHomePage },
    { route: "reservations", label: "common.menu.booking", icon: "booking", hasButton: true },
    {
      route: "lumivale",
      label: "bottom-tab.lumivale",
      icon: "lumivaleStars_stroke",
      hasButton: isLumivaleOffered && !hasNewHomePage,
    },
    { route: "favorites", label: "common.menu.favorites", icon: "heart", hasButton: true },
    {
      route: "profile",
      label: isLoggedIn ? "common.myProfile" : "bottom-tab.login",
      icon: "user",
      hasButton: true,
    },
  ];
}
