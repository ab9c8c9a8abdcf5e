import { StyleSheet } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";

import { HomeCardRow } from "../HomeCardRow";
import { getHomeCardWidth, getHomeThematicTileHeight } from "../homeCards";
import { HomeSection } from "../HomeSection";
import { openFilteredSearch } from "../quick-filters/openFilteredSearch";
import { ShadedPicture } from "../ShadedPicture";
import { SkeletonCardRow } from "../SkeletonCardRow";
import { SkeletonTitle } from "../SkeletonShape";
import { getHomeThematics, getThematicImageUrl, type HomeThematic } from "./homeThematics";

export function HomeThematicsSection() {
  const { formatMessage } = useIntl();
  const { locale = "" } = useRemoteConfig();
  const width = getHomeCardWidth(useAppWindowWidth());
  const thematics = getHomeThematics(locale);
  return (
    <HomeSection title={formatMessage({ id: "home-app.thematics.title" })}>
      {thematics && (
        <HomeCardRow
          items={thematics}
          getKey={({ name }) => name}
          renderCard={(thematic) => <Tile thematic={thematic} marketLocale={locale} width={width} />}
        />
      )}
    </HomeSection>
  );
}

interface TileProps {
  thematic: HomeThematic;
  marketLocale: string;
  width: number;
}

function Tile({ thematic, marketLocale, width }: TileProps) {
  const { formatMessage } = useIntl();
  const { name, superFilterId } = thematic;
  return (
    <Touchable
      style={[styles.tile, { width, height: getHomeThematicTileHeight(width) }]}
      pressedStyle={styles.pressed}
      onPress={() => openFilteredSearch({ trackingName: name, superFilterIds: [superFilterId] }, "thematics")}
    >
      <ShadedPicture
        address={getThematicImageUrl(thematic, marketLocale)}
        alt={`home-thematic-${name}`}
        shadeHeight={160}
      />
      <DSText typo="titleLarge" color="pureCloud" numberOfLines={2} style={styles.label}>
        {formatMessage({ id: `top-filters.${name}` })}
      </DSText>
    </Touchable>
  );
}

export function HomeThematicsSkeleton() {
  const { locale } = useRemoteConfig();
  if (!getHomeThematics(locale)) return null;
  return (
    <>
      <SkeletonTitle width={180} />
      <SkeletonCardRow getHeight={getHomeThematicTileHeight} radius={20} />
    </>
  );
}

const styles = StyleSheet.create({
  tile: {
    justifyContent: "flex-end",
    padding: 32,
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: colors.shadowBlack10,
  },
  pressed: { opacity: 0.9 },
  label: { textAlign: "center" },
});
