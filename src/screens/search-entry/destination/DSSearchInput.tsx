import { useEffect, useRef } from "react";
import { StyleSheet, TextInput, View } from "react-native";

import { Touchable } from "@/design-system/buttons/Touchable";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { growingText } from "@/design-system/text/growingText";
import { colors, fonts, radius } from "@/design-system/theme/tokens";
import { useIntl } from "@/i18n/intl";

interface DSSearchInputProps {
  value: string;
  onChangeText: (text: string) => void;
  /** The keyboard's own search key. */
  onSubmit: () => void;
  placeholder: string;
  /** Takes the focus by itself, once the screen has slid in. */
  autoFocus?: boolean;
  /** Shows the way out of a search in progress, `handleResetFocus`. */
  isSearchFocused?: boolean;
  handleResetFocus?: () => void;
  onFocus?: () => void;
}

/** A keyboard that rises during the transition makes it stumble. */
const FOCUS_DELAY_MS = 600;

export function DSSearchInput({
  value,
  onChangeText,
  onSubmit,
  placeholder,
  autoFocus = true,
  isSearchFocused = false,
  handleResetFocus,
  onFocus,
}: DSSearchInputProps) {
  const { formatMessage } = useIntl();
  const field = useRef<TextInput>(null);

  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  return (
    <View style={styles.box}>
      <Touchable
        aria-label={formatMessage({ id: "common.back" })}
        aria-hidden={!isSearchFocused}
        disabled={!isSearchFocused}
        hitSlop={15}
        onPress={handleResetFocus}
      >
        <DSIcon name={isSearchFocused ? "chevron-left" : "solid-circle-place"} size={32} />
      </Touchable>
      <TextInput
        ref={field}
        testID={testIds.searchMap.searchView.input}
        aria-label={placeholder}
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        onFocus={onFocus}
        placeholder={placeholder}
        placeholderTextColor={colors.shadowBlack40}
        autoCorrect={false}
        returnKeyType="search"
        {...growingText(styles.text, 1.5)}
      />
      {value !== "" && (
        <Touchable
          aria-label={formatMessage({ id: "common.clear" })}
          hitSlop={10}
          onPress={() => onChangeText("")}
        >
          <DSIcon name="close" size={20} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingLeft: 12,
    paddingRight: 18,
    borderWidth: 1,
    borderColor: colors.shadowBlack20,
    borderRadius: radius.full,
    backgroundColor: colors.pureCloud,
  },
  text: {
    ...fonts.buttonLarge,
    flex: 1,
    minWidth: 0,
    height: 56,
    padding: 0,
    // The border of the box is all that the field shows of the focus.
    outlineStyle: "solid",
    outlineWidth: 0,
  },
});
