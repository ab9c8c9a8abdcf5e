import Svg, { Path } from "react-native-svg";

import { colors } from "@/design-system/theme/tokens";

const LETTERS =
  "M4 8V60H27M38 26V45a13 15 0 0 0 26 0V26M64 45V60M77 60V26M77 41a11 13 0 0 1 22 0V60M99 41a11 13 0 0 1 22 0V60" +
  "M135 27V60M146 26L160 60L174 26M215 43a16.500 17 0 1 0-33 0a16.500 17 0 1 0 33 0M215 26V60M229 6V60" +
  "M242 43H275a16.500 17 0 1 0-5 12";

/** The name, with a star in place of the dot. */
export function LumivaleLogo({ width }: { width: number }) {
  return (
    <Svg width={width} height={width * 0.24} viewBox="0 0 280 67" role="img" aria-label="Lumivale">
      <Path
        d={LETTERS}
        stroke={colors.pureCloud}
        strokeWidth="6.500"
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Path
        d="M135 0q1.500 8.500 10 10q-8.500 1.500-10 10q-1.500-8.500-10-10q8.500-1.500 10-10z"
        fill={colors.sunshineYellow}
      />
    </Svg>
  );
}
