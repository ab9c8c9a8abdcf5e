import type { Timeslots } from "@/api/schemas/hotelCard";
import { useIntl } from "@/i18n/intl";
import { formatStayDuration, getStayDurations } from "@/services/search/stayDurations";

import { SlidingOfferTag } from "./SlidingOfferTag";

/** The lengths of stay that a hotel's slots impose, as "Stays 3h · 4h30". */
export function StayDurationsTag({ timeslots }: { timeslots?: Timeslots }) {
  const intl = useIntl();
  const durations = getStayDurations(timeslots);
  if (durations.length === 0) return null;
  return (
    <SlidingOfferTag icon="bed" typo="captionLarge_focus">
      {intl.formatMessage(
        { id: "search.card-hotel.stay-durations" },
        { count: durations.length, durations: durations.map(formatStayDuration).join(" · ") },
      )}
    </SlidingOfferTag>
  );
}
