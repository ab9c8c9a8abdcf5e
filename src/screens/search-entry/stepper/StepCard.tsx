import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, LinearTransition } from "react-native-reanimated";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius, shadows } from "@/design-system/theme/tokens";

const RESIZE = LinearTransition.springify().mass(0.8).damping(20).stiffness(250);
const APPEAR = FadeIn.duration(400).delay(50);

interface StepCardProps {
  isOpen: boolean;
  onOpen: () => void;
  /** Closed, the card shows its title beside the answer, or beside what no answer means. */
  title: string;
  answer: string;
  isAnswered: boolean;
  /** The open step: its heading and what to choose from. */
  children: ReactNode;
}

/** One question of the step by step search: open, or one line that opens it. */
export function StepCard({ isOpen, onOpen, title, answer, isAnswered, children }: StepCardProps) {
  return (
    <Animated.View layout={RESIZE} style={[styles.card, isOpen ? styles.open : styles.closed]}>
      {isOpen ? (
        <Animated.View entering={APPEAR} style={styles.content}>
          {children}
        </Animated.View>
      ) : (
        <Touchable aria-expanded={false} onPress={onOpen} style={styles.line}>
          <View style={styles.title}>
            <DSText typo="title6" numberOfLines={2}>
              {title}
            </DSText>
          </View>
          <DSText
            typo="title6"
            color={isAnswered ? "shadowBlack" : "purpleDawn"}
            numberOfLines={2}
            style={styles.answer}
          >
            {answer}
          </DSText>
        </Touchable>
      )}
    </Animated.View>
  );
}

/** Room for a field and a few choices, also where the keyboard leaves little of the window. */
const LEAST_HEIGHT = 200;

const styles = StyleSheet.create({
  card: { borderRadius: radius.md, backgroundColor: colors.pureCloud, ...shadows[100] },
  open: { flexGrow: 1, flexShrink: 0, flexBasis: LEAST_HEIGHT },
  closed: { height: 70 },
  content: { flex: 1, paddingTop: 8 },
  line: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    paddingHorizontal: 20,
  },
  title: { flexShrink: 1 },
  // The title gives way first.
  answer: { flexShrink: 0, maxWidth: "55%", textAlign: "right", textDecorationLine: "underline" },
});
