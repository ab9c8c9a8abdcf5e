import { useQuery } from "@tanstack/react-query";
import { SvgCss } from "react-native-svg/css";

import { settings } from "@/settings";

interface AddonIconProps {
  name?: string | null;
  size: number;
  color: string;
}

export function AddonIcon({ name, size, color }: AddonIconProps) {
  const { data } = useQuery({
    queryKey: ["addon-icon", name],
    enabled: !!name,
    staleTime: Infinity,
    gcTime: Infinity,
    retry: false,
    queryFn: async () => {
      const answer = await fetch(`${settings.staticContentHost}/icons/sunrise-v2/${name}.svg`);
      if (!answer.ok) throw new Error(`Unable to load the addon icon "${name}"`);
      return answer.text();
    },
  });
  return data ? <SvgCss xml={data} width={size} height={size} color={color} /> : null;
}
