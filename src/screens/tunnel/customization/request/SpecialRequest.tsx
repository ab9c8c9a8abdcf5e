import { Fragment, type Ref } from "react";
import { StyleSheet, View } from "react-native";

import { logTunnelSpecialRequestYourRequest } from "@/analytics/events/catalogue";
import { Dropdown } from "@/design-system/dropdown/Dropdown";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSInput } from "@/design-system/inputs/DSInput";
import { DSRadio } from "@/design-system/inputs/DSRadio";
import type { Choice } from "@/design-system/pickers/choices";
import { GuestSelector } from "@/design-system/pickers/GuestSelector";
import {
  DropdownDefaultTrigger,
  LargeDropdownTrigger,
  type TriggerProps,
} from "@/design-system/pickers/triggers";
import { SpokenText } from "@/design-system/speech/SpokenText";
import { useSpoken } from "@/design-system/speech/useSpoken";
import { DSText } from "@/design-system/text/DSText";
import { colors, radius } from "@/design-system/theme/tokens";
import { asWords } from "@/i18n/formatter";
import { useIntl } from "@/i18n/intl";

import {
  CATEGORIES,
  DAYPASS_CATEGORIES,
  chooseCategory,
  chooseSubcategory,
  getSubcategoryLabel,
  SUBCATEGORIES,
  SUBCATEGORY_RESTAURANT,
  SUBCATEGORY_SPA,
  type RequestCategory,
  type RequestDraft,
} from "./requestDraft";

interface SpecialRequestProps {
  draft: RequestDraft;
  onChange: (draft: RequestDraft) => void;
  isDaypass: boolean;
  isSpaAvailable: boolean;
  isRestaurantAvailable: boolean;
  /** Of the room, where it is known. */
  capacity: number | null | undefined;
  showError: boolean;
  ref?: Ref<View>;
}

const numbers = (from: number, to: number, getLabel: (value: number) => string = String) =>
  Array.from({ length: to - from + 1 }, (_, index) => ({
    value: from + index,
    label: getLabel(from + index),
  }));

const HOURS = numbers(0, 23, (hour) => `${String(hour).padStart(2, "0")}:00`);
const GUESTS = numbers(1, 10);

/** What the guest asks of the hotel. */
export function SpecialRequest({
  draft,
  onChange,
  isDaypass,
  isSpaAvailable,
  isRestaurantAvailable,
  capacity,
  showError,
  ref,
}: SpecialRequestProps) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const { category, subCategory, text } = draft;
  const set = (changes: Partial<RequestDraft>) => onChange({ ...draft, ...changes });

  const categories: Choice<RequestCategory | undefined>[] = [
    ...(isDaypass ? DAYPASS_CATEGORIES : CATEGORIES).map(({ value, label }) => ({
      value,
      label: formatMessage({ id: label }),
    })),
    { value: undefined, label: "--", key: "--" },
  ];
  const offered = (category ? SUBCATEGORIES[category] : []).filter(
    ({ value }) =>
      (value !== SUBCATEGORY_SPA.value || isSpaAvailable) &&
      (value !== SUBCATEGORY_RESTAURANT.value || isRestaurantAvailable),
  );
  const isSpa = subCategory === SUBCATEGORY_SPA.value;
  const isRestaurant = subCategory === SUBCATEGORY_RESTAURANT.value;

  return (
    <View ref={ref} collapsable={false} style={styles.form}>
      <Dropdown
        isCaptionShown
        caption={formatMessage({ id: "tunnel.specialrequest.description" })}
        selected={category}
        choices={categories}
        trigger={CategoryTrigger}
        getTriggerLabel={({ value, label }) => (value ? label : "")}
        onSelect={(chosen) => onChange(chooseCategory(draft, chosen))}
      />
      {offered.length > 0 && (
        <View role="radiogroup" style={styles.rows}>
          {offered.map((entry) => (
            <Fragment key={entry.value}>
              <DSRadio
                size="small"
                numberOfLines={3}
                label={getSubcategoryLabel(entry, intl)}
                value={entry.value === subCategory}
                onClick={() => onChange(chooseSubcategory(draft, entry.value))}
              />
              {entry.value === subCategory && (isSpa || isRestaurant) && (
                <View style={styles.pickers}>
                  <Picker
                    label="common.hour"
                    selected={draft.hour}
                    choices={HOURS}
                    onSelect={(hour) => set({ hour })}
                  />
                  {isRestaurant && (
                    <Picker
                      label="tunnel.specialrequest.type.additionalservice.restaurant.guest"
                      selected={draft.guests}
                      choices={GUESTS}
                      onSelect={(guests) => set({ guests })}
                    />
                  )}
                </View>
              )}
            </Fragment>
          ))}
        </View>
      )}
      {category === "family_room" && (
        <FamilyRoom family={draft.family} capacity={capacity} onChange={(family) => set({ family })} />
      )}
      {category === "other" && (
        <>
          <DSText typo="body3_neutral" color="shadowBlack80">
            {formatMessage({ id: "tunnel.specialrequest.type.other.information" })}
          </DSText>
          <DSInput
            multipleLines
            label="tunnel.specialrequest.type.other.title"
            placeholder="tunnel.specialrequest.type.other.indication"
            value={text}
            onChangeText={(typed) => set({ text: typed })}
            onFocus={logTunnelSpecialRequestYourRequest}
          />
        </>
      )}
      {showError && (
        <SpokenText typo="captionMedium" color="hotTangerine">
          {formatMessage({ id: "common.mandatoryField" })}
        </SpokenText>
      )}
    </View>
  );
}

function CategoryTrigger({ label }: TriggerProps) {
  const { formatMessage } = useIntl();
  return (
    <LargeDropdownTrigger
      label={label || formatMessage({ id: "account.booking.details.specials.requests.sub_title" })}
      triggerLabel={formatMessage({ id: "tunnel.specialrequest.description" })}
    />
  );
}

/** Shows that something is still to be chosen. */
const PickerTrigger = ({ label }: TriggerProps) => <DropdownDefaultTrigger label={label || "--"} />;

interface PickerProps {
  label: string;
  selected: number | undefined;
  choices: Choice<number>[];
  onSelect: (value: number) => void;
}

function Picker({ label, ...dropdown }: PickerProps) {
  const caption = useIntl().formatMessage({ id: label });
  return (
    <View style={styles.picker}>
      <DSText typo="captionLarge" style={styles.pickerLabel}>
        {caption}
      </DSText>
      <Dropdown {...dropdown} caption={caption} trigger={PickerTrigger} />
    </View>
  );
}

const WARNING = "tunnel.specialrequest.family-room.warning";

interface FamilyRoomProps {
  family: RequestDraft["family"];
  capacity: number | null | undefined;
  onChange: (family: RequestDraft["family"]) => void;
}

function FamilyRoom({ family, capacity, onChange }: FamilyRoomProps) {
  const { formatMessage, formatRich } = useIntl();
  const counts = [
    { name: "adults", label: "tunnel.specialrequest.type.famlilyroom.adults.label" },
    { name: "children", label: "tunnel.specialrequest.type.famlilyroom.children.label" },
    { name: "infants", label: "tunnel.specialrequest.type.famlilyroom.infants.label" },
  ] as const;
  const isTooSmall = !!capacity && capacity < family.adults + family.children;
  const warning = formatRich({ id: WARNING }, { styled: asWords, description: asWords });
  const spoken = useSpoken(isTooSmall && String(warning));
  return (
    <>
      <View style={styles.note}>
        <DSIcon name="circle-info" size={16} color="shadowBlack60" />
        <DSText typo="captionMedium" color="shadowBlack60" style={styles.noteText}>
          {formatMessage({ id: "tunnel.specialrequest.type.familyroom.note" })}
        </DSText>
      </View>
      <View style={styles.counts}>
        {counts.map(({ name, label }) => (
          <View key={name} style={styles.noteText}>
            <GuestSelector
              label={formatMessage({ id: label })}
              selectedValue={family[name]}
              onSelect={(count) => onChange({ ...family, [name]: count })}
            />
          </View>
        ))}
      </View>
      {isTooSmall && (
        <View {...spoken} style={[styles.note, styles.warning]}>
          <DSIcon name="circle-alert" size={16} />
          <DSText typo="body4_neutral" style={styles.noteText}>
            {formatRich(
              { id: WARNING },
              {
                styled: (content) => <DSText typo="body4_bold">{content}</DSText>,
                description: (content) => (
                  <DSText typo="body4_neutral">
                    {"\n"}
                    {content}
                  </DSText>
                ),
              },
            )}
          </DSText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  rows: { gap: 12 },
  pickers: { gap: 12 },
  picker: { flexDirection: "row", alignItems: "center", gap: 12 },
  pickerLabel: { flex: 1 },
  note: { flexDirection: "row", gap: 8 },
  noteText: { flex: 1 },
  counts: { flexDirection: "row", gap: 12 },
  warning: { padding: 12, borderRadius: radius.sm, backgroundColor: colors.sunshineYellowLight },
});
