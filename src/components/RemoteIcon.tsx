import { SvgAst } from "react-native-svg";

import { colors, type ColorToken } from "@/design-system/theme/tokens";
import { useRemoteIcon } from "@/queries/useRemoteIcon";
import { settings } from "@/settings";

interface RemoteIconProps {
  /** A vector drawing of the static host, as "/icons/sunrise-v2/spa.svg"; without one, nothing is drawn. */
  path: string | undefined;
  width: number;
  height?: number;
  /** For what the drawing leaves to the text around it. */
  color?: ColorToken;
}

/** An icon that the server names. It takes no room until it is there. */
export function RemoteIcon({ path, width, height = width, color = "shadowBlack" }: RemoteIconProps) {
  const { data: drawing } = useRemoteIcon(path && `${settings.staticContentHost}${path}`);
  if (!drawing) return null;
  return <SvgAst ast={drawing} override={{ width, height, color: colors[color], "aria-hidden": true }} />;
}
