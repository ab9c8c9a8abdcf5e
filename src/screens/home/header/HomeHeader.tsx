import { useRouter } from "expo-router";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { UserAvatar } from "@/design-system/display/UserAvatar";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useAroundMe } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { useAuthStore } from "@/stores/useAuthStore";

import { HOME_CARDS_HORIZONTAL_PADDING } from "../homeCards";
import { openResults } from "../openResults";

const AVATAR_SIZE = 47;

export function HomeHeader() {
  const router = useRouter();
  const { formatMessage } = useIntl();
  const firstName = useAuthStore(({ isLoggedIn, data }) => (isLoggedIn ? data?.user?.firstName : undefined));
  const aroundMe = useAroundMe(({ latitude, longitude }) =>
    openResults({ type: "updateParams", name: "centroid", value: [latitude, longitude] }),
  );

  return (
    <View style={styles.header}>
      <View style={styles.top}>
        <View style={styles.greeting}>
          <DSText typo="title1" role="heading" numberOfLines={1}>
            {firstName || formatMessage({ id: "home-app.header.greeting" })}
          </DSText>
          <DSText typo="body4_focus" color="shadowBlack80">
            {formatMessage({ id: "home-app.header.subtitle" })}
          </DSText>
        </View>
        <Touchable
          aria-label={formatMessage({ id: "common.myProfile" })}
          onPress={() => router.navigate("/(tabs)/profile")}
        >
          {firstName ? (
            <UserAvatar guestFirstName={firstName} size={AVATAR_SIZE} />
          ) : (
            <View style={styles.nobody}>
              <DSIcon name="user" size={24} color="pureCloud" />
            </View>
          )}
        </Touchable>
      </View>
      <Touchable
        style={styles.searchBar}
        pressedStyle={styles.pressedBar}
        onPress={() => router.navigate("/search/searchEngine")}
      >
        <DSIcon name="search" size={24} color="shadowBlack60" />
        <DSText typo="buttonLarge" numberOfLines={1}>
          {formatMessage({ id: "landingPages.searchbar.placeholder" })}
        </DSText>
      </Touchable>
      <Touchable style={styles.aroundMe} disabled={aroundMe.isLocating} onPress={aroundMe.locate}>
        <DSIcon name="localisation" size={16} color="purpleDawn" />
        <DSText typo="button" color="purpleDawn">
          {formatMessage({ id: "common.autocomplete.aroundme" })}
        </DSText>
        {aroundMe.isLocating && (
          <ActivityIndicator size="small" color={colors.purpleDawn} style={styles.locating} />
        )}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 16, paddingHorizontal: HOME_CARDS_HORIZONTAL_PADDING },
  top: { flexDirection: "row", alignItems: "center", gap: 12 },
  greeting: { flex: 1 },
  nobody: {
    alignItems: "center",
    justifyContent: "center",
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack40,
  },
  searchBar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    height: 56,
    marginTop: 24,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.shadowBlack10,
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
  },
  pressedBar: { opacity: 0.7 },
  aroundMe: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 8,
    marginTop: 20,
    marginBottom: 35,
  },
  // Beside the words, which stay where they are: 20 points wide, 8 away.
  locating: { position: "absolute", right: -28 },
});
