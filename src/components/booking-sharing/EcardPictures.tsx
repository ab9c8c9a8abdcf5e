import { useState } from "react";
import {
  ScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { Picture } from "@/design-system/media/Picture";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { useLanguage } from "@/services/language/useLanguage";

import { getEcardPictures, type EcardTemplateId } from "./ecardTemplates";

interface EcardPicturesProps {
  /** None: the card goes without a picture. */
  selected: EcardTemplateId | undefined;
  onSelect: (id: EcardTemplateId) => void;
}

const TILE = 260;
const GAP = 20;

/** The pictures to choose from. The counter follows the scrolling, the frame the choice. */
export function EcardPictures({ selected, onSelect }: EcardPicturesProps) {
  const { formatMessage } = useIntl();
  const pictures = getEcardPictures(useLanguage().lang);
  const [position, setPosition] = useState(0);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const index = Math.round(nativeEvent.contentOffset.x / (TILE + GAP));
    setPosition(Math.max(0, Math.min(index, pictures.length - 1)));
  }

  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <DSText typo="title4" role="heading" style={styles.title}>
          {formatMessage({ id: "common.sayInImages" })}
        </DSText>
        <View style={styles.counter}>
          <DSText typo="body4_bold" color="pureCloud">{`${position + 1}/${pictures.length}`}</DSText>
        </View>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={TILE + GAP}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={follow}
        keyboardShouldPersistTaps="handled"
        style={styles.carousel}
        contentContainerStyle={styles.tiles}
      >
        {pictures.map(({ id, path }, index) => (
          <Touchable
            key={id}
            role="radio"
            aria-checked={id === selected}
            aria-label={`${formatMessage({ id: "common.sayInImages" })} ${index + 1}`}
            onPress={() => onSelect(id)}
          >
            <Picture path={path} width={640} alt="hotel-review-picture" style={styles.tile} />
            {id === selected && <View style={styles.frame} />}
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  heading: { flexDirection: "row", alignItems: "center", gap: 12 },
  title: { flex: 1 },
  counter: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: radius.full,
    backgroundColor: colors.shadowBlack,
  },
  // To the edges of the sheet, past the margins of its form.
  carousel: { marginHorizontal: -20 },
  tiles: { gap: GAP, paddingHorizontal: 20 },
  tile: { width: TILE, height: TILE, borderRadius: radius.sm },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 4,
    borderColor: colors.shadowBlack,
    borderRadius: radius.sm,
    pointerEvents: "none",
  },
});
