/** One line of a picker. The selection is a value: the first choice with that value is the chosen one. */
export interface Choice<Value> {
  label: string;
  value: Value;
  /** Stands for the value as the list's key, where several choices share a value or it isn't a plain one. */
  key?: string;
}

export interface PickerProps<Value> {
  selected?: Value;
  choices: readonly Choice<Value>[];
  onSelect: (value: Value) => void;
  /** Text of a line, where it differs from the choice's label. */
  getLabel?: (choice: Choice<Value>) => string;
  /** Text of the trigger, where it differs from the choice's label. */
  getTriggerLabel?: (choice: Choice<Value>) => string;
}

export const getChoiceLabel = (choice: Choice<unknown>): string => choice.label;

export const getChoiceKey = (choice: Choice<unknown>): string => choice.key ?? String(choice.value);

/** Empty while nothing is chosen. */
export function labelOfSelected<Value>(
  choices: readonly Choice<Value>[],
  selected: Value | undefined,
  getLabel: (choice: Choice<Value>) => string,
): string {
  const chosen = choices.find((choice) => choice.value === selected);
  return chosen ? getLabel(chosen) : "";
}
