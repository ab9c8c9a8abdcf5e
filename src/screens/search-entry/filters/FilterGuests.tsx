import { StyleSheet, View } from "react-native";

import { QuantityStepper } from "@/design-system/inputs/QuantityStepper";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";

import { useFilter } from "./draft";
import { FilterSection } from "./FilterSection";

const ADULTS = { name: "adults_count", usual: 2, min: 1, max: 4 } as const;
const CHILDREN = { name: "child_count", usual: 0, min: 0, max: 4 } as const;

export function FilterGuests() {
  const { formatMessage } = useIntl();
  return (
    <FilterSection titleId="search.filters.guests.title">
      <View style={styles.rows}>
        <Counter
          label={formatMessage({ id: "tunnel.specialrequest.type.famlilyroom.adults.label" })}
          guests={ADULTS}
        />
        <Counter
          label={formatMessage({ id: "tunnel.specialrequest.type.famlilyroom.children.label" })}
          guests={CHILDREN}
        />
      </View>
    </FilterSection>
  );
}

type Guests = typeof ADULTS | typeof CHILDREN;

/** A link may have brought a number that isn't to be had, or any text. */
function toCount(value: unknown, { usual, min, max }: Guests): number {
  const count = Number(value ?? usual);
  return Number.isInteger(count) ? Math.min(Math.max(count, min), max) : usual;
}

function Counter({ label, guests }: { label: string; guests: Guests }) {
  const { name, usual, min, max } = guests;
  const [value, setValue] = useFilter(name);
  return (
    <View style={styles.row}>
      <DSText typo="title6">{label}</DSText>
      <QuantityStepper
        label={label}
        value={toCount(value, guests)}
        min={min}
        max={max}
        // The usual number is no filter.
        onChange={(count) => setValue(count === usual ? undefined : count)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
});
