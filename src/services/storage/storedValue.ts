/**
 * One value of the device's storage, shared by all who use it. It is read anew whenever a first screen starts to use it,
 * and changes made until then are made again on what was read, so that none is lost and none overwrites the rest.
 */
import { captureSentryError } from "@/errors/captureSentryError";
import { asyncStore } from "@/platform/async-store";
import { soundValue } from "@/stores/soundValue";

type Change<Value> = Value | ((value: Value) => Value);

export interface StoredValue<Value> {
  get: () => Value;
  /** Works after the screen that asks has closed, too. */
  set: (change: Change<Value>) => void;
  subscribe: (listener: () => void) => () => void;
}

const applyChange = <Value>(value: Value, change: Change<Value>): Value =>
  typeof change === "function" ? (change as (value: Value) => Value)(value) : change;

/** A text is stored as it is, anything else as JSON. */
function read<Value>(content: string | null, initial: Value): Value {
  if (!content) return initial;
  if (typeof initial === "string") return content as Value;
  try {
    const stored: Value = JSON.parse(content);
    return initial === null || initial === undefined ? stored : soundValue(initial, stored);
  } catch {
    return initial;
  }
}

const write = (value: unknown) => (typeof value === "string" ? value : JSON.stringify(value));

function createStoredValue<Value>(key: string, initial: Value): StoredValue<Value> {
  const listeners = new Set<() => void>();
  let value = initial;
  /** Made before the content is read; absent from then on. */
  let earlyChanges: Change<Value>[] | undefined = [];
  let isLoading = false;
  let saving = Promise.resolve();

  function show(next: Value) {
    value = next;
    listeners.forEach((listener) => listener());
  }

  function save() {
    const content = write(value);
    saving = saving
      .then(() => (content === undefined ? asyncStore.removeItem(key) : asyncStore.setItem(key, content)))
      .catch((error: unknown) => captureSentryError(error, `Saving ${key}`));
  }

  async function load() {
    if (isLoading) return;
    isLoading = true;
    earlyChanges ??= [];
    // Behind the writes that are under way, whose result it must find.
    const content = await saving
      .then(() => asyncStore.getItem(key))
      .catch((error: unknown) => {
        captureSentryError(error, `Loading ${key}`);
        return null;
      });
    const changes = earlyChanges ?? [];
    earlyChanges = undefined;
    isLoading = false;
    show(changes.reduce(applyChange<Value>, read(content, initial)));
    if (changes.length > 0) save();
  }

  return {
    get: () => value,
    set: (change) => {
      earlyChanges?.push(change);
      show(applyChange(value, change));
      if (earlyChanges) void load();
      else save();
    },
    subscribe: (listener) => {
      if (listeners.size === 0) void load();
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

const storedValues = new Map<string, StoredValue<unknown>>();

export function storedValueOf<Value>(key: string, initial: Value): StoredValue<Value> {
  const known = storedValues.get(key) as StoredValue<Value> | undefined;
  if (known) return known;
  const created = createStoredValue(key, initial);
  storedValues.set(key, created as StoredValue<unknown>);
  return created;
}
