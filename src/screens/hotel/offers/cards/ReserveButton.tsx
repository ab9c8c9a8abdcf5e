import type { StyleProp, ViewStyle } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { testIds } from "@/design-system/testIds";
import { useIntl } from "@/i18n/intl";

interface ReserveButtonProps {
  isDisabled: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function ReserveButton({ isDisabled, onPress, style }: ReserveButtonProps) {
  const { formatMessage } = useIntl();
  return (
    <DSButton
      testID={testIds.hotelView.offers.zelmorOffers.timeSlotOffers.roomOffer.bookedButton}
      label={formatMessage({ id: "common.button.booked" })}
      isDisabled={isDisabled}
      onPress={onPress}
      style={style}
    />
  );
}
