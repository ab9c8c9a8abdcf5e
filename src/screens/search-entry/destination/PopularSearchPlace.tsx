import { logSearchDestinationPopular } from "@/analytics/events/catalogue";
import { useLanguage } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { useRemoteConfig } from "@/vendors/remote-config/remoteConfig";

import { DestinationRow } from "./DestinationRow";
import { ListHeading } from "./ListHeading";
import { fromPopularPlace, type PlaceChoice } from "./placeChoice";
import { getPopularPlaces } from "./popularPlaces";

/** What guests of the market search most; nothing in a market without a list. */
export function PopularSearchPlace({ onPress }: { onPress: (choice: PlaceChoice) => void }) {
  const { formatMessage } = useIntl();
  const { locale = "" } = useRemoteConfig();
  const { lang } = useLanguage();
  const places = getPopularPlaces(lang, locale);
  if (places.length === 0) return null;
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
