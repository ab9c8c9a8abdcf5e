/*
 * Draws the dropdowns and the guest picker in several variants, on state that some of them share.
 * A choice goes up through a setter and comes back down as a prop, so an hour picked in one
 * example also shows in the others that are given `hour`. The examples that get a fixed value, or
 * none, still write to that state without showing it.
 */
import { useState } from "react";
import { View } from "react-native";

import { Dropdown } from "@/design-system/dropdown/Dropdown";
import { DSDropdown, type DropdownOption } from "@/design-system/dropdown/DSDropdown";
import { BottomSliderDropdown } from "@/design-system/pickers/BottomSliderDropdown";
import { GuestSelector } from "@/design-system/pickers/GuestSelector";
import { ArrivalTimeTrigger, LargeDropdownTrigger } from "@/design-system/pickers/triggers";

import { Example } from "../kit/Example";

export const title = "Pickers";

/**
 * One entry with a short label, one with a label long enough to test wrapping or cutting, and one
 * that is disabled and has no icon.
 */
const OPTIONS: DropdownOption[] = [
  { value: "room", label: "Day room", iconName: "bed" },
  { value: "pool", label: "Schwimmbad und Wellnessbereich mit Außenterrasse", iconName: "calendar" },
  { value: "desk", label: "Workspace", isDisabled: true },
];

/**
 * The index runs from 0 to 13, so the choices go from 8:00 (0 + 8) to 21:00 (13 + 8), each with
 * its hour as a plain number for value.
 */
const HOURS = Array.from({ length: 14 }, (_, index) => ({ label: `${index + 8}:00`, value: index + 8 }));

export default function PickersPage() {
  // Starts undefined, so that the first DSDropdown is seen without a choice.
  const [place, setPlace] = useState<string | undefined>();
  // Has to be a value found in HOURS; 13 is the entry labelled 13:00.
  const [hour, setHour] = useState<number | undefined>(13);
  const [guests, setGuests] = useState(2);

  return (
    <>
      <View style={{ zIndex: 1 }}>
        <Example title="DSDropdown">
          <DSDropdown label="What for?" options={OPTIONS} value={place} onChange={setPlace} />
          <DSDropdown
            label="Small"
            size="small"
            leftIcon="hotel"
            options={OPTIONS}
            value="room"
            onChange={setPlace}
          />
          <DSDropdown label="Inactive" isInactive options={OPTIONS} onChange={setPlace} />
        </Example>
      </View>
      <Example title="Dropdown">
        <Dropdown caption="Hour" selected={hour} choices={HOURS} onSelect={setHour} testID="hours" />
        <Dropdown
          isCaptionShown
          caption="Arrival"
          choices={HOURS}
          onSelect={setHour}
          trigger={ArrivalTimeTrigger}
        />
      </Example>
      <Example title="BottomSliderDropdown, GuestSelector">
        <BottomSliderDropdown caption="Hour" selected={hour} choices={HOURS} onSelect={setHour} />
        <GuestSelector label="Number of guests" selectedValue={guests} onSelect={setGuests} />
      </Example>
      <Example title="LargeDropdownTrigger">
        <LargeDropdownTrigger label="Restaurant" triggerLabel="Category" isMandatory />
        <LargeDropdownTrigger label="Bitte wählen Sie eine Zusatzleistungskategorie aus" hasError />
      </Example>
    </>
  );
}
