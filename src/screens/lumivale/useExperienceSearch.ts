import { useState } from "react";

import { useToday } from "@/design-system/calendars/useToday";
import { useDebounce, useDefaultCheckinDate, useIsScreenShown, useOnReturn, useRemoteConfig } from "@/hooks";
import { useHeldSearch } from "@/hooks/useHeldSearch";
import { getUserCurrentTime } from "@/i18n/dates";
import { searchParamsToSearchRequestDTO } from "@/services/search/searchRequest";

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
 * `day` is the one that stands in the header, `checkinDate` the one whose offers are shown. The tab stays open for days:
 * until the guest chooses a day, and once that has passed, each visit begins with the market's default.
 */
function useCheckinDay() {
  const today = useToday();
  const defaultDay = useDefaultCheckinDate();
  const [visitDay, setVisitDay] = useState(defaultDay);
  const [chosenDay, settledDay, choose] = useDebounce<string | undefined>(undefined, SETTLE_MS);

  if (visitDay < today) setVisitDay(defaultDay);
  useOnReturn(() => setVisitDay(defaultDay));

  const orDefault = (day: string | undefined) => (day !== undefined && day >= today ? day : visitDay);
  return {
    day: orDefault(chosenDay),
    checkinDate: orDefault(settledDay),
    /** Of two steps in a row the second goes on from the first. */
    setDay: (next: (day: string) => string) => choose((day) => next(orDefault(day))),
  };
}
