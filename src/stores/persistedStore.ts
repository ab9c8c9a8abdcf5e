/**
 * The one way to make a store that survives a restart.
 *
 * The stored form is JSON `{state, version}`. Loading is asynchronous, so the store says when it is done
 * (`whenLoaded`), writes nothing before that (defaults must never overwrite a choice made at an earlier launch),
 * and lets what this launch set win over the stored state, in whichever order they arrive: changes made before loading
 * are made again on what was loaded. For that, setters pass only the fields they change, and one that builds on the
 * present value passes a function (`set(({ ids }) => ({ ids: [...ids, id] }))`), which may run twice.
 *
 * A stored member of another kind than its initial value is dropped. Where that value is empty, `accept` decides.
 */
import { create, type StateCreator, type StoreApi, type UseBoundStore } from "zustand";

import { captureSentryError } from "@/errors/captureSentryError";
import { asyncStore } from "@/platform/async-store";

import { keysAtStartListed } from "./keysAtStart";
import { soundValue } from "./soundValue";

export interface TextStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
}

export interface PersistOptions<State> {
  /** Key in the device's storage. */
  name: string;
  version: number;
  storage?: TextStorage;
  /** Turns a state of an older version into today's; without it such a state counts as absent. */
  migrate?: (stored: unknown, fromVersion: number) => Partial<State>;
  /** What the store takes of the members whose initial value is `null` or `undefined`; nothing without it. */
  accept?: (stored: Record<string, unknown>) => Partial<State>;
  /** The fields that are stored; all that JSON can hold by default. */
  partialize?: (state: State) => Partial<State>;
}

export type PersistedStore<State> = UseBoundStore<StoreApi<State>> & {
  /** Settles once the stored state is in the store (or proved absent); never rejects. */
  whenLoaded: Promise<void>;
  isLoaded: () => boolean;
};

export function createPersistedStore<State extends object>(
  options: PersistOptions<State>,
  creator: StateCreator<State>,
): PersistedStore<State> {
  const { name, version, storage = asyncStore, partialize = (state: State) => state } = options;
  const changesBeforeLoad: Change<State>[] = [];
  let loaded = false;
  let lastSaved: string | null = null;
  let saving = keysAtStartListed;

  const store = create<State>((set, get, api) => {
    const recordingSet: typeof set = (partial, replace) => {
      if (!loaded) changesBeforeLoad.push(partial);
      return set(partial as State, replace as true);
    };
    // Both ways in must be recorded: the creator's `set` and `useXStore.setState`.
    api.setState = recordingSet as typeof api.setState;
    return creator(recordingSet, get, api);
  });

  function save(state: State) {
    const text = JSON.stringify({ state: partialize(state), version });
    if (text === lastSaved) return;
    lastSaved = text;
    // One write after the other, so that the newest state is the one that stays.
    saving = saving
      .then(() => storage.setItem(name, text))
      .catch((error: unknown) => captureSentryError(error, `Saving the store ${name}`));
  }

  async function readStoredState(): Promise<Partial<State> | undefined> {
    try {
      // Failed for a moment, it would count as empty, and the next change write over all that is there.
      const text = await storage.getItem(name).catch(() => storage.getItem(name));
      const stored = text ? readStored(text, options) : undefined;
      if (stored) lastSaved = text;
      return stored;
    } catch (error) {
      captureSentryError(error, `Loading the store ${name}`);
      return undefined;
    }
  }

  async function load() {
    const stored = await readStoredState();
    loaded = true;
    if (stored) {
      const state = { ...soundValue(store.getInitialState(), stored), ...options.accept?.({ ...stored }) };
      store.setState(changesBeforeLoad.reduce(applyChange, state));
    }
    store.subscribe(save);
    if (changesBeforeLoad.length > 0) save(store.getState());
  }

  return Object.assign(store, { whenLoaded: load(), isLoaded: () => loaded });
}

type Change<State> = Partial<State> | ((state: State) => Partial<State>);

const applyChange = <State extends object>(state: State, change: Change<State>): State => ({
  ...state,
  ...(typeof change === "function" ? change(state) : change),
});

function readStored<State>(text: string, { name, version, migrate }: PersistOptions<State>) {
  let record: { state?: unknown; version?: number } | null;
  try {
    record = JSON.parse(text);
  } catch (error) {
    captureSentryError(error, `Unreadable store ${name}`);
    return undefined;
  }
  if (!record || typeof record.state !== "object" || record.state === null) return undefined;
  if (record.version === version) return record.state as Partial<State>;
  return migrate?.(record.state, record.version ?? 0);
}
