import { StyleSheet, View, type ViewProps } from "react-native";

import type { HotelDTO } from "@/api/schemas/hotel";
import type { NextOfferAvailabilitiesDTO } from "@/api/schemas/hotelPage";
import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { changeSearch, moveSearch } from "@/services/search/changeSearch";
import { navigateToSearchResults } from "@/services/search/useNavigateToSearchResults";

interface NoOfferProps extends ViewProps {
  nextAvailabilities: NextOfferAvailabilitiesDTO | null | undefined;
  /** Others are looked for around it. */
  hotel: Pick<HotelDTO, "slug" | "city">;
  /** The page's date, "yyyy-MM-dd". */
  checkinDate: string;
  onChangeDate: (date: string) => void;
}

const MOST_DATES = 3;

/** In place of a day's rooms: the next days that have some, or the way to other hotels. */
export function NoOffer({
  nextAvailabilities,
  hotel,
  checkinDate,
  onChangeDate,
  style,
  ...view
}: NoOfferProps) {
  const { formatMessage, formatRich, formatDate } = useIntl();
  const dates = nextAvailabilities?.date ?? [];
  const [firstDate] = dates;
  // A day is read as midnight UTC, so it must be written in that zone too.
  const format = (date: string) => formatDate(date, { day: "numeric", month: "long", timeZone: "UTC" });

  function findOtherHotels() {
    const extra = { placeName: hotel.city };
    changeSearch(undefined, { type: "updateParams", name: "checkinDate", value: checkinDate });
    moveSearch("navigation", { type: "updateParams", name: "placeSlug", value: hotel.slug, extra });
    navigateToSearchResults({ controlNavigation: "navigate" });
  }

  return (
    <View {...view} style={[styles.frame, style]}>
      <DSText typo="title6" role="heading" style={styles.centred}>
        {formatMessage({
          id: firstDate ? "hotel.offers.noOfferAvailable" : "hotel.offerList.availabilities.empty",
        })}
      </DSText>
      {firstDate ? (
        <>
          <DSText typo="body3_neutral" style={styles.centred}>
            {formatRich(
              { id: "hotel.offers.noOffer.nextOffer" },
              {
                date: format(firstDate),
                price: getPrice(nextAvailabilities?.price),
                styled: (content) => (
                  <DSText typo="body3_bold" color="orangeJuice">
                    {content}
                  </DSText>
                ),
              },
            )}
          </DSText>
          {dates.slice(0, MOST_DATES).map((date) => (
            <DSButton
              key={date}
              size="small"
              variant="outlined"
              label={format(date)}
              onPress={() => onChangeDate(date)}
            />
          ))}
        </>
      ) : (
        <>
          <DSText typo="body3_neutral" style={styles.centred}>
            {formatMessage({ id: "hotel.offers.noOffer.moreHotels" })}
          </DSText>
          <DSButton
            size="small"
            label={formatMessage({ id: "hotel.offers.findHotel" })}
            onPress={findOtherHotels}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: "center",
    gap: 16,
    padding: 20,
    borderWidth: 1,
    borderColor: colors.shadowBlack10,
    borderRadius: radius.md,
  },
  centred: { textAlign: "center" },
});
