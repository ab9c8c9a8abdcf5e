/*
 * Lists the catalogue's pages as links and offers a choice of language above them. The choice is
 * written to the user store and read back from there, so the page keeps no state of its own. A
 * link passes the entry's name as the route parameter by which the page is looked up again.
 */
import { router } from "expo-router";
import { ScrollView, StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { languageOf, useUserStore } from "@/stores/useUserStore";

import { pages } from "../kit/pages";

/**
 * `as const` keeps the literal types, so the setter gets one of three languages and not just a
 * string.
 */
const LANGUAGES = ["en", "fr", "de"] as const;

export default function CatalogueIndex() {
  // Marks the active button by the language in force, not by the last press.
  const current = useUserStore(languageOf);
  const chooseLanguage = useUserStore((state) => state.setForcedLanguage);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <DSText typo="title1" role="heading">
        Components
      </DSText>
      <View style={styles.languages}>
        {LANGUAGES.map((language) => (
          <DSButton
            key={language}
            label={language}
            size="small"
            variant="lightOutlined"
            isActivated={language === current}
            onPress={() => chooseLanguage(language)}
            style={styles.language}
          />
        ))}
      </View>
      {pages.map(({ name, page }) => (
        <DSLink
          key={name}
          label={page.title}
          size="large"
          hasChevronRight
          onPress={() => router.push({ pathname: "/[page]", params: { page: name } } as never)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, gap: 20 },
  languages: { flexDirection: "row", gap: 8 },
  language: { width: 72 },
});
