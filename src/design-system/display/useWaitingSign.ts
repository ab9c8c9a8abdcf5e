import type { ViewProps } from "react-native";

import { useIntl } from "@/i18n/intl";

/** For the one element that shows that something loads: what it draws is nothing to read, so it says "Loading...". */
export function useWaitingSign(): ViewProps {
  const { formatMessage } = useIntl();
  return { accessible: true, role: "progressbar", "aria-label": formatMessage({ id: "common.loading" }) };
}
