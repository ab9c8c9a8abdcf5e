import { createPersistedStore, type TextStorage } from "./persistedStore";

const mockReport = jest.fn();
jest.mock("@/errors/captureSentryError", () => ({
  captureSentryError: (...args: unknown[]) => mockReport(...args),
}));

interface Preferences {
  language: string;
  currency: string;
  setLanguage: (language: string) => void;
}

/** A device whose storage answers only when told, as at a real start. */
function slowDevice(stored: string | null) {
  let answer!: () => void;
  const answered = new Promise<void>((resolve) => (answer = resolve));
  const written: string[] = [];
  const storage: TextStorage = {
    getItem: () => answered.then(() => stored),
    setItem: async (_key, value) => void written.push(value),
  };
  return { storage, written, answer };
}

function preferences(storage: TextStorage, migrate?: (stored: unknown) => Partial<Preferences>) {
  return createPersistedStore<Preferences>({ name: "preferences", version: 1, storage, migrate }, (set) => ({
    language: "en",
    currency: "EUR",
    setLanguage: (language) => set({ language }),
  }));
}

beforeEach(() => mockReport.mockClear());

test("never overwrites a stored choice by a default, and lets what this launch set win", async () => {
  const device = slowDevice('{"state":{"language":"de","currency":"CHF"},"version":1}');
  const store = preferences(device.storage);
  store.getState().setLanguage("en"); // the default's own value, but chosen now
  expect(device.written).toEqual([]);
  device.answer();
  await store.whenLoaded;
  expect(store.getState()).toMatchObject({ language: "en", currency: "CHF" });
  await Promise.resolve();
  expect(device.written).toEqual(['{"state":{"language":"en","currency":"CHF"},"version":1}']);
});

test("asks a storage again that failed, before it counts as empty", async () => {
  const getItem = jest.fn().mockRejectedValueOnce(new Error("locked"));
  getItem.mockResolvedValue('{"state":{"language":"de","currency":"CHF"},"version":1}');
  const store = preferences({ getItem, setItem: async () => undefined });
  await store.whenLoaded;
  expect(store.getState()).toMatchObject({ language: "de", currency: "CHF" });
});

test("joins what this launch added to a list with what was stored", async () => {
  const device = slowDevice('{"state":{"ids":[1,2]},"version":0}');
  const store = createPersistedStore<{ ids: number[]; add: (id: number) => void }>(
    { name: "list", version: 0, storage: device.storage },
    (set) => ({ ids: [], add: (id) => set(({ ids }) => ({ ids: [...ids, id] })) }),
  );
  store.getState().add(3);
  store.getState().add(4);
  expect(store.getState().ids).toEqual([3, 4]);
  device.answer();
  await store.whenLoaded;
  expect(store.getState().ids).toEqual([1, 2, 3, 4]);
  await Promise.resolve();
  expect(device.written).toEqual(['{"state":{"ids":[1,2,3,4]},"version":0}']);
});

test.each([
  ["unreadable text", "{oops", 1, {}],
  ["a newer version without a migration", '{"state":{"language":"de"},"version":7}', 0, {}],
  ["an older version with a migration", '{"state":{"lang":"de"},"version":0}', 0, { language: "de" }],
])("%s", async (_case, stored, reports, expected) => {
  const device = slowDevice(stored);
  const migrate = _case.endsWith("with a migration")
    ? (old: unknown) => ({ language: (old as { lang: string }).lang })
    : undefined;
  const store = preferences(device.storage, migrate);
  device.answer();
  await store.whenLoaded;
  expect(store.getState()).toMatchObject({ language: "en", currency: "EUR", ...expected });
  expect(mockReport).toHaveBeenCalledTimes(reports);
  store.getState().setLanguage("it");
  await new Promise(process.nextTick);
  expect(device.written.at(-1)).toContain('"language":"it"');
});

test("drops stored members of another kind, and asks the store where the initial value tells none", async () => {
  const stored = {
    currency: 5,
    ids: [1, null, 2],
    counts: { seen: "x", kept: 7, unknown: 1 },
    consent: { any: true },
    session: { token: "t" },
    chosen: "de",
    setCurrency: "x",
  };
  const device = slowDevice(JSON.stringify({ state: stored, version: 0 }));
  const setCurrency = () => undefined;
  const initial = {
    currency: "EUR",
    ids: [] as number[],
    counts: { seen: 0, kept: 0 },
    consent: {},
    setCurrency,
  };
  const store = createPersistedStore<typeof initial & { session: unknown; chosen: unknown }>(
    { name: "damaged", version: 0, storage: device.storage, accept: ({ session }) => ({ session }) },
    () => ({ ...initial, session: null, chosen: undefined }),
  );
  device.answer();
  await store.whenLoaded;
  expect(store.getState()).toEqual({
    ...initial,
    ids: [1, 2],
    counts: { seen: 0, kept: 7 },
    consent: { any: true },
    session: { token: "t" },
    chosen: undefined,
  });
});
