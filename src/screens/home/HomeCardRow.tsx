import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";

import { HOME_CARDS_GUTTER, HOME_CARDS_HORIZONTAL_PADDING } from "./homeCards";

interface HomeCardRowProps<Item> {
  items: readonly Item[];
  getKey: (item: Item) => string;
  renderCard: (item: Item) => ReactElement;
}

/** Cards side by side, from edge to edge of the window. Those far out of sight aren't drawn. */
export function HomeCardRow<Item>({ items, getKey, renderCard }: HomeCardRowProps<Item>) {
  return (
    <FlatList
      horizontal
      data={items}
      keyExtractor={getKey}
      renderItem={({ item }) => renderCard(item)}
      initialNumToRender={3}
      maxToRenderPerBatch={2}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      ItemSeparatorComponent={Gutter}
      contentContainerStyle={styles.row}
    />
  );
}

const Gutter = () => <View style={styles.gutter} />;

const styles = StyleSheet.create({
  row: { paddingHorizontal: HOME_CARDS_HORIZONTAL_PADDING },
  gutter: { width: HOME_CARDS_GUTTER },
});
