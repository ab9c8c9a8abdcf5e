import { logSearchDestinationPopular } from "@/analytics/events/catalogue";
import { useIntl } from "@/i18n/intl";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import { DestinationRow } from "./DestinationRow";
import { ListHeading } from "./ListHeading";
import { fromPopularPlace, type PlaceChoice } from "./placeChoice";
import { POPULAR_PLACES_BY_LOCALE } from "./popularPlaces";

/** What guests of the market search most; nothing in a market without a list. */
export function PopularSearchPlace({ onPress }: { onPress: (choice: PlaceChoice) => void }) {
  const { formatMessage } = useIntl();
  const { locale = "" } = useRemoteConfig();
  const places = POPULAR_PLACES_BY_LOCALE[locale];
  if (!places) return null;
  return (
    <>
      <ListHeading>{formatMessage({ id: "common.popularDestinations" })}</ListHeading>
      {places.map((place) => (
        <DestinationRow
          key={place.slug}
          icon="place"
          onPress={() => {
            logSearchDestinationPopular({ destination: place.slug });
            onPress(fromPopularPlace(place));
          }}
        >
          {place.title}
        </DestinationRow>
      ))}
    </>
  );
}
