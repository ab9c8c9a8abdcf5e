import type { StyleProp, ViewStyle } from "react-native";

import type { RatePlanPolicyDTO } from "@/api/schemas/policies";
import { DSButton } from "@/design-system/buttons/DSButton";
import { useIntl } from "@/i18n/intl";

import type { Offer } from "./useOffer";

interface ReserveButtonProps {
  offer: Offer;
  isOutdated: boolean;
  onReserve: (policy: RatePlanPolicyDTO) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows that it works from the tap until the checkout opens. Those of the other offers wait meanwhile. */
export function ReserveButton({ offer, isOutdated, onReserve, testID, style }: ReserveButtonProps) {
  const { formatMessage } = useIntl();
  const { policy, price, isBeingReserved, isAnotherReserved } = offer;
  return (
    <DSButton
      testID={testID}
      label={formatMessage({ id: "common.button.booked" })}
      isLoading={isBeingReserved}
      isDisabled={!price || isOutdated || isAnotherReserved}
      horizontalPadding={8}
      onPress={() => policy && onReserve(policy)}
      style={style}
    />
  );
}
