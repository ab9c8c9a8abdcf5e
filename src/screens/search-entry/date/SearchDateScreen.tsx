import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useToday } from "@/design-system/calendars/useToday";
import { usePageName } from "@/design-system/speech/usePageName";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import { getCurrentSearch } from "@/services/search/currentSearch";
import { searchParamsReducer } from "@/services/search/searchParamsReducer";

import { BackRow } from "../BackRow";
import { returnToResults } from "../returnToResults";
import { useLeaveOnce } from "../useLeaveOnce";
import { DayChoice } from "./DayChoice";

/** When to search: the choice of a day leads back to the results for it. */
export function SearchDateScreen() {
  const { formatMessage } = useIntl();
  const { top, bottom } = useSafeAreaInsets();
  const today = useToday();
  const title = formatMessage({ id: "common.calendar.noDate" });
  usePageName(title);
  const leaveOnce = useLeaveOnce();
  // The search's day can't change while this screen lies over it.
  const [day] = useState(() => getCurrentSearch().checkinDate);

  function chooseDay(value: string) {
    leaveOnce(() => {
      const change = { type: "updateParams", name: "checkinDate", value } as const;
      returnToResults("date_change", searchParamsReducer(getCurrentSearch(), change));
    });
  }

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <BackRow title={title} />
      <DayChoice today={today} selectedDate={day} onChangeDate={chooseDay} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.pureCloud } });
