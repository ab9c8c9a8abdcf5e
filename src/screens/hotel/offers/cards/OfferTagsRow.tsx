import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

import { countShownTags } from "./tagLines";

const GAP = 6;
const MAX_LINES = 2;

interface OfferTagsRowProps {
  /** Finished texts, the most telling first. Fixed for the row's life: its measures belong to them. */
  tags: string[];
}

/** Tags on two lines at most. An unseen copy of the row is measured first; what doesn't fit is counted in a last tag. */
export function OfferTagsRow({ tags }: OfferTagsRowProps) {
  const [rowWidth, setRowWidth] = useState(0);
  const [overflowWidth, setOverflowWidth] = useState(0);
  const [widths, setWidths] = useState<Record<number, number>>({});
  if (tags.length === 0) return null;

  const isMeasured = rowWidth > 0 && overflowWidth > 0 && Object.keys(widths).length === tags.length;
  const shown = isMeasured
    ? countShownTags({
        widths: tags.map((_, index) => widths[index]!),
        rowWidth,
        gap: GAP,
        overflowWidth,
        maxLines: MAX_LINES,
      })
    : tags.length;
  const hidden = tags.length - shown;

  return (
    <View>
      <View style={styles.row} onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}>
        {tags.slice(0, shown).map((tag, index) => (
          <Tag key={index} text={tag} />
        ))}
        {hidden > 0 && <Tag text={`+${hidden}`} />}
      </View>
      {!isMeasured && (
        <View testID="offer-tags-row-measure" aria-hidden style={[styles.row, styles.measure]}>
          {tags.map((tag, index) => (
            <Tag
              key={index}
              text={tag}
              onWidth={(width) => setWidths((known) => ({ ...known, [index]: width }))}
            />
          ))}
          <Tag text={`+${tags.length}`} onWidth={setOverflowWidth} />
        </View>
      )}
    </View>
  );
}

function Tag({ text, onWidth }: { text: string; onWidth?: (width: number) => void }) {
  return (
    <View style={styles.tag} onLayout={onWidth && (({ nativeEvent }) => onWidth(nativeEvent.layout.width))}>
      <DSText typo="body4_neutral" numberOfLines={1}>
        {text}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: GAP },
  measure: { position: "absolute", top: 0, left: 0, right: 0, opacity: 0, pointerEvents: "none" },
  tag: {
    marginTop: 8,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
    borderRadius: 20,
  },
});
