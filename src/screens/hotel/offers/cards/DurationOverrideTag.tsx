import type { StyleProp, ViewStyle } from "react-native";

import { SlidingOfferTag } from "@/components/hotel-card/SlidingOfferTag";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { formatStayDuration } from "@/services/search/stayDurations";

interface DurationOverrideTagProps {
  /** Minutes. */
  duration: number;
  style?: StyleProp<ViewStyle>;
}

/** The fixed length of a sliding stay, whose arrival the guest chooses. */
export function DurationOverrideTag({ duration, style }: DurationOverrideTagProps) {
  const { formatRich } = useIntl();
  return (
    <SlidingOfferTag icon="clock" typo="body4_focus" style={[{ marginTop: 8 }, style]}>
      {formatRich(
        { id: "hotel.offerCard.duration-override-tag" },
        {
          duration: formatStayDuration(duration),
          b: (content) => (
            <DSText typo="captionMedium_focus" color="purpleDawn" style={{ fontWeight: "800" }}>
              {content}
            </DSText>
          ),
        },
      )}
    </SlidingOfferTag>
  );
}
