import { useState } from "react";

import { useToday } from "@/design-system/calendars/useToday";
import { useDebounce, useDefaultCheckinDate, useIsScreenShown, useRemoteConfig } from "@/hooks";
import { useHeldSearch } from "@/hooks/useHeldSearch";
import { getUserCurrentTime, searchParamsToSearchRequestDTO } from "@/services/search/searchRequest";

/** Quick steps from day to day are searched once, when they end. */
const SETTLE_MS = 200;

/** What the tab searches for, and the ways to change it. */
export function useExperienceSearch() {
  const { searchPage } = useRemoteConfig();
  const { day, checkinDate, setDay } = useCheckinDay();
  const [activeFilter, setActiveFilter] = useState<number[]>();
  const isShown = useIsScreenShown();
  // A guest who comes back is told what can still be booked at that time.
  const { request } = useHeldSearch([searchPage, checkinDate, activeFilter, isShown], () => {
    const search = { placeSlug: searchPage, experienceOfferIds: activeFilter, checkinDate };
    return searchParamsToSearchRequestDTO({
      ...search,
      userCurrentTime: getUserCurrentTime(search, new Date()),
    });
  });
  return { day, checkinDate, setDay, activeFilter, setActiveFilter, isShown, request };
}

/**
 * `day` is what the guest has chosen, `checkinDate` the one whose offers are shown. The tab stays open for days: once
 * the day has passed, it is the one that somebody would get who opens the tab now.
 */
function useCheckinDay() {
  const today = useToday();
  const defaultDay = useDefaultCheckinDate();
  const [day, settledDay, setDay] = useDebounce(defaultDay, SETTLE_MS);
  if (day < today) setDay(defaultDay);
  return { day, checkinDate: settledDay < today ? day : settledDay, setDay };
}
