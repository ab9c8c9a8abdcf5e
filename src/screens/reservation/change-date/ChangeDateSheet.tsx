import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { useSteadyFeatures } from "@/analytics/experiments/useSteadyFeatures";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { ChangeWait } from "@/components/ChangeWait";
import { DSButton } from "@/design-system/buttons/DSButton";
import { MonthCalendarList } from "@/design-system/calendars/MonthCalendarList";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSModalCustom } from "@/design-system/modals/DSModalCustom";
import { DSText } from "@/design-system/text/DSText";
import { useLanguage } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

import { getDifferenceText, getPriceDifference } from "./priceDifference";
import { useChangeOfDate } from "./useChangeOfDate";
import { useOfferCalendar } from "./useOfferCalendar";

interface ChangeDateSheetProps {
  isVisible: boolean;
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
  onClose: () => void;
}

/** Warns that another day may cost more, then lets the guest choose it and tells how much. */
export function ChangeDateSheet({ isVisible, booking, offerType, onClose }: ChangeDateSheetProps) {
  const { formatMessage } = useIntl();
  const { lang } = useLanguage();
  useSteadyFeatures(isVisible);
  const areAllTaxesWanted = useIsPricesIncludeAllTaxesUs();
  const days = useOfferCalendar(booking, isVisible, onClose);
  const { isMoving, move } = useChangeOfDate(booking, offerType, onClose);
  // Both outlive the sheet, so that it opens again where the guest left it.
  const [isChoosing, setChoosing] = useState(false);
  const [chosenDay, setChosenDay] = useState<string>();

  const enabledDates = days && [...days.keys()];
  // It may have been sold since.
  const availability = chosenDay === undefined ? undefined : days?.get(chosenDay);
  const difference = availability && getPriceDifference(booking, availability, areAllTaxesWanted);
  const validate = formatMessage({ id: "common.button.label.validate" });

  return (
    <DSModalCustom
      label={formatMessage({ id: "common.myBookings.modify" })}
      isVisible={isVisible}
      mode="full"
      onClose={onClose}
    >
      <View style={styles.texts}>
        <DSText typo="title3" role="heading" style={styles.centred}>
          {formatMessage({ id: "common.myBookings.modify" })}
        </DSText>
        <DSText typo="body3_neutral" style={styles.centred}>
          {formatMessage({ id: "myBookings.modify.warning" })}
        </DSText>
      </View>
      {isChoosing ? (
        <>
          {enabledDates ? (
            <MonthCalendarList
              lang={lang}
              enabledDates={enabledDates}
              minDate={enabledDates[0] ?? ""}
              maxDate={enabledDates.at(-1) ?? ""}
              selectedDate={availability && chosenDay}
              onChangeDate={(day) => !isMoving && setChosenDay(day)}
            />
          ) : (
            <View style={styles.loader}>
              <DotLoader />
            </View>
          )}
          <View>
            <ChangeWait isWaiting={isMoving} style={styles.wait} />
            <View style={styles.footer}>
              <DSButton
                label={`${validate} ${getDifferenceText(difference)}`.trim()}
                isDisabled={!availability || isMoving}
                isLoading={isMoving}
                onPress={() => void move(chosenDay!)}
              />
            </View>
          </View>
        </>
      ) : (
        <View style={styles.buttons}>
          <DSButton
            variant="outlined"
            label={formatMessage({ id: "common.button.label.cancel" })}
            horizontalPadding={8}
            onPress={onClose}
            style={styles.button}
          />
          <DSButton
            label={formatMessage({ id: "common.button.label.confirm" })}
            horizontalPadding={8}
            onPress={() => setChoosing(true)}
            style={styles.button}
          />
        </View>
      )}
    </DSModalCustom>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8, paddingHorizontal: 20, paddingBottom: 16 },
  centred: { textAlign: "center" },
  buttons: { flexDirection: "row", gap: 12, paddingHorizontal: 20 },
  button: { flex: 1, width: "auto" },
  loader: { flex: 1, alignItems: "center", justifyContent: "center" },
  footer: { paddingHorizontal: 20, paddingVertical: 12 },
  // Over the days, of which none can be chosen meanwhile.
  wait: { bottom: "100%", paddingHorizontal: 20, paddingTop: 12 },
});
