/*
 * Draws the catalogue page whose name is in the route, under a header that leads back to the
 * index.
 */
import { router, useLocalSearchParams } from "expo-router";
import { ScrollView, StyleSheet } from "react-native";

import { ScreenHeader } from "@/design-system/headers/ScreenHeader";

import { pages } from "../kit/pages";

export default function CatalogueRoute() {
  const { page: name } = useLocalSearchParams<{ page: string }>();
  // An unknown name gives undefined: the header then shows the name itself and the body stays
  // empty.
  const Page = pages.find((entry) => entry.name === name)?.page;
  return (
    <>
      <ScreenHeader title={Page?.title ?? name} onPressBack={() => router.replace("/")} />
      <ScrollView contentContainerStyle={styles.page}>{Page && <Page.default />}</ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 60, gap: 24 },
});
