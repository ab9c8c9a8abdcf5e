import { StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";

import { NoBookingIllustration } from "@/components/NoBookingIllustration";
import { colors } from "@/design-system/theme/tokens";

import { Appear } from "../Appear";

/** The open day of the calendar, in the units of its drawing. */
const DAY = { x: 143.7, y: 117.2, radius: 19 };
const FULL_HEIGHT = 213;

/** The calendar that waits for a booking: its open day gets a tick. */
export function ChosenDay({ height }: { height: number }) {
  const scale = height / FULL_HEIGHT;
  const size = DAY.radius * 2 * scale;
  const place = { left: (DAY.x - DAY.radius) * scale, top: (DAY.y - DAY.radius) * scale };
  return (
    <View>
      <NoBookingIllustration height={height} />
      <Appear isPopping delay={900} style={[styles.day, place]}>
        <Svg width={size} height={size} viewBox="0 0 38 38" aria-hidden>
          <Circle cx="19" cy="19" r="19" fill={colors.hotTangerine} />
          <Path
            d="M11 20l6 6 11-13"
            stroke={colors.pureCloud}
            strokeWidth="4.5"
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </Svg>
      </Appear>
    </View>
  );
}

const styles = StyleSheet.create({ day: { position: "absolute" } });
