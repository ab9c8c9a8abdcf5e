import { logFavoritesStartSearch } from "@/analytics/events/catalogue";
import { MessagePage } from "@/components/pages/MessagePage";
import { useNavigateToSearchResults } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { NoFavoriteIllustration } from "./NoFavoriteIllustration";

export function EmptyFavoritesList() {
  const { formatMessage } = useIntl();
  const navigateToSearchResults = useNavigateToSearchResults();
  return (
    <MessagePage
      picture={<NoFavoriteIllustration />}
      title={formatMessage({ id: "common.no.favorites" })}
      text={formatMessage({ id: "account.favorites.find.preferred.hotels" })}
      buttons={[
        {
          variant: "outlined",
          label: formatMessage({ id: "account.favorites.button.search" }),
          onPress: () => {
            logFavoritesStartSearch();
            navigateToSearchResults({ controlNavigation: "navigate" });
          },
        },
      ]}
    />
  );
}
