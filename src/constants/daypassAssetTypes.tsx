/** What a day pass gives access to, by a rate plan's `mainAssetType`, in the order in which captions name them. */
import type { ReactNode } from "react";
import Svg, { Path } from "react-native-svg";

import { colors } from "@/design-system/theme/tokens";
import type { MessageId } from "@/i18n/messages/en";

interface DrawingProps {
  width: number;
  height: number;
  color?: string;
}

export interface DaypassAssetType {
  readonly Icon: (props: DrawingProps) => ReactNode;
  readonly labelId: MessageId;
}

// prettier-ignore
const DRAWINGS = {
  pool: "M8 15V5.5a2.5 2.5 0 0 1 5 0M16 15V5.5a2.5 2.5 0 0 1 5 0M8 8h8M8 12h8M2 19c1.7 0 1.7-1.5 3.3-1.5S7 19 8.7 19s1.7-1.5 3.3-1.5S13.7 19 15.3 19s1.7-1.5 3.3-1.5S20.3 19 22 19",
  spa: "M12 20c-5.5 0-9-3-10-8.5 3 0 5 .8 6.5 2.3M12 20c5.5 0 9-3 10-8.5-3 0-5 .8-6.5 2.3M12 20c-4.5-4.5-4.5-11 0-16 4.5 5 4.5 11.5 0 16Z",
  cabana: "M2.5 9 12 3l9.5 6ZM5 9v12M19 9v12M5 17c3.5-1 5.5-4 5.5-8M19 17c-3.5-1-5.5-4-5.5-8M3 21h18",
  daybed: "M2 9.5 7.5 16H22M6 14.2V20M19 16v4M15 8a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0ZM17.5 2.5v.7M12.5 8h-.7M23 8h-.5M14 4.5l.4.4M21 4.5l-.4.4",
};

function drawing(path: string): DaypassAssetType["Icon"] {
  return function DaypassAssetIcon({ width, height, color = colors.shadowBlack }) {
    return (
      <Svg width={width} height={height} viewBox="0 0 24 24" fill="none" aria-hidden>
        <Path d={path} stroke={color} strokeWidth={1.9} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
    );
  };
}

export const DAYPASS_ASSET_TYPES_BY_NAME: Readonly<Partial<Record<string, DaypassAssetType>>> = {
  daypool: { Icon: drawing(DRAWINGS.pool), labelId: "common.asset-type-daypool" },
  spapass: { Icon: drawing(DRAWINGS.spa), labelId: "common.asset-type-spapass" },
  cabana: { Icon: drawing(DRAWINGS.cabana), labelId: "common.asset-type-cabana" },
  sunbed: { Icon: drawing(DRAWINGS.daybed), labelId: "common.asset-type-sunbed" },
};
