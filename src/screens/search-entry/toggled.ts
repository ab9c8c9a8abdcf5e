/** The list without the value when it holds it, else with it at its end. */
export const toggled = <Value>(list: readonly Value[], value: Value): Value[] =>
  list.includes(value) ? list.filter((held) => held !== value) : [...list, value];
