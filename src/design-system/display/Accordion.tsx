import { useEffect, useState, type ReactNode } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

export interface AccordionItem {
  title: string;
  content: ReactNode;
}

/** Rows that fold, one open at a time. The open one stays open when others join or leave. */
export function Accordion({ items }: { items: readonly AccordionItem[] }) {
  const [openKey, setOpenKey] = useState<string>();
  return (
    <View>
      {items.map(({ title, content }, index) => {
        // Two may have the same title.
        const namesakes = items.slice(0, index).filter((other) => other.title === title);
        const key = `${namesakes.length} ${title}`;
        const isOpen = key === openKey;
        return (
          <FoldableItem
            key={key}
            title={title}
            isFocus={isOpen}
            onPress={() => setOpenKey(isOpen ? undefined : key)}
          >
            {content}
          </FoldableItem>
        );
      })}
    </View>
  );
}

interface FoldableItemProps extends ViewProps {
  title: string;
  isFocus: boolean;
  /** The owner folds and unfolds it. */
  onPress: () => void;
}

export function FoldableItem({ title, isFocus, onPress, children, style, ...viewProps }: FoldableItemProps) {
  return (
    <View {...viewProps} style={[styles.item, style]}>
      <Touchable
        aria-expanded={isFocus}
        onPress={onPress}
        style={styles.header}
        pressedStyle={styles.pressed}
      >
        <DSText typo="title6" numberOfLines={isFocus ? 2 : 1} style={styles.title}>
          {title}
        </DSText>
        <TurningChevron isTurned={isFocus} />
      </Touchable>
      {isFocus && <View style={styles.body}>{children}</View>}
    </View>
  );
}

function TurningChevron({ isTurned }: { isTurned: boolean }) {
  const turn = useSharedValue(isTurned ? 1 : 0);
  useEffect(() => turn.set(withTiming(isTurned ? 1 : 0)), [isTurned, turn]);
  const rotation = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 180}deg` }] }));
  return (
    <Animated.View style={rotation}>
      <DSIcon name="chevron-down" size={20} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderBottomColor: colors.shadowBlack10, backgroundColor: colors.pureCloud },
  header: { flexDirection: "row", alignItems: "center", gap: 12, height: 56 },
  pressed: { opacity: 0.9 },
  title: { flex: 1 },
  body: { paddingBottom: 20 },
});
