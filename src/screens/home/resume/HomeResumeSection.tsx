import { useOpenHotel } from "@/components/hotel-card/useOpenHotel";
import { useDefaultCheckinDate } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { getShownPrice } from "@/services/prices/shownPrice";

import { HomeCardRow } from "../HomeCardRow";
import { useHomePricesIncludeAllTaxesUs } from "../HomePricing";
import { HomeSection } from "../HomeSection";
import { HomeResumeHotelCard } from "./HomeResumeHotelCard";
import { HomeUpcomingCard } from "./HomeUpcomingCard";
import { UpcomingIcon } from "./UpcomingIcon";
import { useNextStay } from "./useNextStay";
import { useResumeHotels } from "./useResumeHotels";

/** The guest's next stay or, without one, the hotels whose checkout they left. */
export function HomeResumeSection() {
  const { formatMessage } = useIntl();
  const checkinDate = useDefaultCheckinDate();
  const areAllTaxesWanted = useHomePricesIncludeAllTaxesUs();
  const openHotel = useOpenHotel();
  const { nextStay, isSettled } = useNextStay();
  const resume = useResumeHotels(isSettled && !nextStay);

  if (nextStay) {
    return (
      <HomeSection title={formatMessage({ id: "home-app.upcoming.title" })} icon={<UpcomingIcon />}>
        <HomeUpcomingCard booking={nextStay} />
      </HomeSection>
    );
  }
  return (
    <HomeSection
      isReady={isSettled && resume.isSettled}
      title={formatMessage({ id: "home-app.resume.title" })}
    >
      {resume.hotels.length > 0 && (
        <HomeCardRow
          items={resume.hotels}
          getKey={({ id }) => `resume-hotel-${id}`}
          renderCard={(hotel) => (
            <HomeResumeHotelCard
              hotel={hotel}
              checkinDate={checkinDate}
              price={getShownPrice(hotel, areAllTaxesWanted)}
              onOpen={openHotel}
            />
          )}
        />
      )}
    </HomeSection>
  );
}
