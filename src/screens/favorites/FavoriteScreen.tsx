import { StyleSheet, View } from "react-native";

import { SectionScreenHeader } from "@/design-system/headers/SectionScreenHeader";
import { colors } from "@/design-system/theme/tokens";

import { FavoriteList } from "./FavoriteList";

export function FavoriteScreen() {
  return (
    <View style={styles.screen}>
      <SectionScreenHeader icon="heart" titleKey="account.favorites.title.my.favorites" />
      <FavoriteList />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.pureCloud } });
