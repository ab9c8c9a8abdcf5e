import { RemoteIcon } from "@/components/RemoteIcon";
import type { ColorToken } from "@/design-system/theme/tokens";

interface AddonIconProps {
  /** As the server names it. */
  name: string | undefined;
  color: ColorToken;
}

export const AddonIcon = ({ name, color }: AddonIconProps) => (
  <RemoteIcon path={name ? `/icons/sunrise-v2/${name}.svg` : undefined} width={18} color={color} />
);
