import { StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { HOME_CARDS_HORIZONTAL_PADDING } from "../homeCards";
import { HomeSection } from "../HomeSection";
import { openFilteredSearch } from "../quick-filters/openFilteredSearch";
import { ShadedPicture } from "../ShadedPicture";
import { SkeletonShape, SkeletonTitle } from "../SkeletonShape";
import { parseHomeTrending } from "./parseHomeTrending";

/** The market's campaign. */
export function HomeTrendingSection() {
  const { formatMessage } = useIntl();
  const campaign = parseHomeTrending(useRemoteConfig().homeTrending);
  return (
    <HomeSection title={formatMessage({ id: "home-app.trending.title" })}>
      {campaign && (
        <Touchable
          style={styles.card}
          pressedStyle={styles.pressed}
          onPress={() => openFilteredSearch(campaign.filter, "trending")}
        >
          <ShadedPicture address={campaign.imageUrl} alt="home-trending-picture" shadeHeight={140} />
          {campaign.badge && (
            <View style={styles.badge}>
              <DSText typo="body3_bold" color="pureCloud">
                {campaign.badge}
              </DSText>
            </View>
          )}
          <DSText typo="headline2" color="pureCloud" numberOfLines={2} style={styles.title}>
            {campaign.title}
          </DSText>
        </Touchable>
      )}
    </HomeSection>
  );
}

export function HomeTrendingSkeleton() {
  if (!useRemoteConfig().homeTrending) return null;
  return (
    <>
      <SkeletonTitle width={120} />
      <SkeletonShape height={280} radius={16} />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 280,
    marginHorizontal: HOME_CARDS_HORIZONTAL_PADDING,
    padding: 16,
    borderRadius: 16,
    overflow: "hidden",
    backgroundColor: colors.shadowBlack10,
  },
  pressed: { opacity: 0.9 },
  badge: {
    alignSelf: "flex-start",
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radius.full,
    backgroundColor: colors.watermelon,
  },
  title: { marginTop: "auto" },
});
