import {
  BottomSheetScrollView,
  type BottomSheetModal,
  type BottomSheetScrollViewMethods,
} from "@gorhom/bottom-sheet";
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { BottomSliderModal } from "@/components/BottomSliderModal";
import { SheetGrip } from "@/components/SheetGrip";
import { DSButton } from "@/design-system/buttons/DSButton";
import { Pressable } from "@/design-system/buttons/Pressable";
import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";
import type { FilterChoice } from "@/services/search/stayChoices";

import { SearchTopFilterPill } from "./SearchTopFilterPill";
import { useOpeningPlace } from "./useOpeningPlace";

interface SearchTopFilterSelectProps<Value> {
  label: string;
  entries: readonly FilterChoice<Value>[];
  value: Value | undefined;
  /** Nothing removes the filter. */
  onChange: (value: Value | undefined) => void;
  testID: string;
}

const { option, optionList, saveButton } = testIds.searchMap.topFilters;
const SNAP_POINTS = ["60%"];

/** A pill that tells the filter's value and opens the sheet in which to choose another. */
export function SearchTopFilterSelect<Value extends string | number>({
  label,
  entries,
  value,
  onChange,
  testID,
}: SearchTopFilterSelectProps<Value>) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const sheetRef = useRef<BottomSheetModal>(null);
  const listRef = useRef<BottomSheetScrollViewMethods>(null);
  const isOpenRef = useRef(false);
  const [pending, setPending] = useState(value);
  const chosen = entries.find((entry) => entry.value === value);

  function open() {
    setPending(value);
    isOpenRef.current = true;
    sheetRef.current?.present();
  }

  // The sheet tells of its end too, also when it was asked for from here.
  function dismiss() {
    if (!isOpenRef.current) return;
    isOpenRef.current = false;
    sheetRef.current?.dismiss();
  }

  function finish(newValue: Value | undefined) {
    // While the sheet slides away, a second tap may land on another of its buttons.
    if (!isOpenRef.current) return;
    dismiss();
    onChange(newValue);
  }

  return (
    <>
      <SearchTopFilterPill
        testID={testID}
        label={chosen ? `${label}: ${chosen.label}` : label}
        isActive={!!chosen}
        onPress={open}
        trailingIcon={
          <DSIcon
            name="chevron-down"
            size={16}
            strokeWidth={2}
            color={chosen ? "purpleDawn" : "shadowBlack"}
          />
        }
      />
      <BottomSliderModal
        ref={sheetRef}
        label={label}
        useBackdrop
        snapPoints={SNAP_POINTS}
        enableDynamicSizing={false}
        onDismiss={dismiss}
      >
        <SheetGrip style={styles.header}>
          <Pressable
            role="button"
            aria-label={formatMessage({ id: "common.close" })}
            hitSlop={12}
            onPress={dismiss}
          >
            <DSIcon name="close" size={20} color="shadowBlack" />
          </Pressable>
          <DSText typo="title4" role="heading" numberOfLines={1} style={styles.title}>
            {label}
          </DSText>
          <Pressable role="button" hitSlop={12} onPress={() => finish(undefined)}>
            <DSText typo="captionSmall" color="purpleDawn" style={styles.clear}>
              {formatMessage({ id: "common.clear" })}
            </DSText>
          </Pressable>
        </SheetGrip>
        <BottomSheetScrollView
          ref={listRef}
          testID={optionList}
          scrollEventsHandlersHook={useOpeningPlace}
          contentContainerStyle={styles.list}
        >
          {entries.map((entry) => {
            const isPending = entry.value === pending;
            return (
              <Touchable
                key={entry.value}
                testID={`${option}_${entry.value}`}
                role="radio"
                aria-checked={isPending}
                // The list opens at what is chosen.
                onLayout={({ nativeEvent: { layout } }) => {
                  if (isPending) listRef.current?.scrollTo({ y: layout.y, animated: false });
                }}
                onPress={() => setPending(entry.value)}
                style={styles.row}
              >
                <DSText
                  typo={isPending ? "body2_bold" : "body2_neutral"}
                  color={isPending ? "purpleDawn" : "shadowBlack"}
                >
                  {entry.label}
                </DSText>
                {isPending && <DSIcon name="check" size={20} color="purpleDawn" />}
              </Touchable>
            );
          })}
        </BottomSheetScrollView>
        <SheetGrip style={[styles.footer, { paddingBottom: bottom + 16 }]}>
          <DSButton
            testID={saveButton}
            label={formatMessage({ id: "common.save" })}
            onPress={() => finish(pending)}
          />
        </SheetGrip>
      </BottomSliderModal>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 20,
    paddingTop: 4,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.shadowBlack10,
  },
  title: { flex: 1, textAlign: "center" },
  clear: { textDecorationLine: "underline" },
  list: { paddingHorizontal: 20, paddingVertical: 8 },
  row: { minHeight: 48, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  footer: {
    paddingHorizontal: 20,
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: colors.shadowBlack10,
    backgroundColor: colors.pureCloud,
  },
});
