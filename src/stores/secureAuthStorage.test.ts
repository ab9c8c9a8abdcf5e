/** Each case is a launch of its own: the modules start anew on a device that kept what the case says. */
const SESSION = '{"state":{"isLoggedIn":true,"data":{"tokenBase64":"t","user":{"id":1}}},"version":0}';

const mockReport = jest.fn();

interface Device {
  secure?: string;
  ordinary?: Record<string, string>;
  /** The operation that fails at this launch. */
  failing?: "secure.setItem" | "secure.getItem" | "ordinary.getAllKeys" | "ordinary.removeItem";
}

function launch({ secure, ordinary = {}, failing }: Device) {
  jest.resetModules();
  const entries = {
    secure: new Map(secure ? [["persist_auth", secure]] : []),
    ordinary: new Map(Object.entries(ordinary)),
  };
  const store = (name: keyof typeof entries) => {
    const answer = async <T>(operation: string, value: () => T) => {
      if (failing === `${name}.${operation}`) throw new Error(failing);
      return value();
    };
    return {
      getItem: (key: string) => answer("getItem", () => entries[name].get(key) ?? null),
      setItem: (key: string, text: string) => answer("setItem", () => void entries[name].set(key, text)),
      removeItem: (key: string) => answer("removeItem", () => void entries[name].delete(key)),
      getAllKeys: () => answer("getAllKeys", () => [...entries[name].keys()]),
    };
  };
  jest.doMock("@/platform/secure-store", () => ({ secureStore: store("secure") }));
  jest.doMock("@/platform/async-store", () => ({ asyncStore: store("ordinary") }));
  jest.doMock("@/platform/crash-reporter", () => ({ crashReporter: { captureException: mockReport } }));
  return entries;
}

const reports = () => mockReport.mock.calls.map(([, { tags }]) => tags.context);

beforeEach(() => mockReport.mockClear());

test.each<[string, Device, { signedIn: boolean; secure?: string; legacy?: string; reports?: string[] }]>([
  ["a stored session", { secure: SESSION, ordinary: { other: "1" } }, { signedIn: true, secure: SESSION }],
  ["a reinstalled app finds an old session", { secure: SESSION }, { signedIn: false }],
  [
    "the keys can't be listed",
    { secure: SESSION, failing: "ordinary.getAllKeys" },
    { signedIn: true, secure: SESSION, reports: ["getAllKeys"] },
  ],
  [
    "an update from a version that kept the session elsewhere",
    { ordinary: { "persist:auth": SESSION } },
    { signedIn: true, secure: SESSION },
  ],
  [
    "that update, and the secure store refuses",
    { ordinary: { "persist:auth": SESSION }, failing: "secure.setItem" },
    { signedIn: true, legacy: SESSION, reports: ["migrate-write"] },
  ],
  [
    "that update, and the old copy can't be deleted",
    { ordinary: { "persist:auth": SESSION }, failing: "ordinary.removeItem" },
    { signedIn: true, secure: SESSION, legacy: SESSION, reports: ["migrate-cleanup"] },
  ],
  [
    "the secure store can't be read",
    { secure: SESSION, ordinary: { other: "1" }, failing: "secure.getItem" },
    { signedIn: false, secure: SESSION, reports: ["getItem"] },
  ],
])("%s", async (_case, device, expected) => {
  const entries = launch(device);
  const { useAuthStore } = require("./useAuthStore") as typeof import("./useAuthStore");
  expect(useAuthStore.getState().isLoggedIn).toBe(false);
  await useAuthStore.whenLoaded;
  expect(useAuthStore.getState().isLoggedIn).toBe(expected.signedIn);
  expect(entries.secure.get("persist_auth")).toBe(expected.secure);
  expect(entries.ordinary.get("persist:auth")).toBe(expected.legacy);
  expect(reports()).toEqual(expected.reports ?? []);
});

test("takes a wiped device for wiped although another store writes first", async () => {
  const entries = launch({ secure: SESSION });
  const { createPersistedStore } = require("./persistedStore") as typeof import("./persistedStore");
  const other = createPersistedStore<{ seen: boolean }>({ name: "other", version: 1 }, () => ({
    seen: false,
  }));
  other.setState({ seen: true });
  await other.whenLoaded;
  await new Promise(process.nextTick);
  expect(entries.ordinary.has("other")).toBe(true);
  const { useAuthStore } = require("./useAuthStore") as typeof import("./useAuthStore");
  await useAuthStore.whenLoaded;
  expect(useAuthStore.getState().isLoggedIn).toBe(false);
});

test("leaves nothing that signs in again after signing out", async () => {
  const entries = launch({ secure: SESSION, ordinary: { "persist:auth": SESSION } });
  const { useAuthStore } = require("./useAuthStore") as typeof import("./useAuthStore");
  const { clearSecureAuthStorage } = require("./secureAuthStorage") as typeof import("./secureAuthStorage");
  await useAuthStore.whenLoaded;
  useAuthStore.getState().setNewsLetterStatus(true);
  useAuthStore.getState().reset();
  useAuthStore.getState().setNewsLetterStatus(true);
  await clearSecureAuthStorage();
  await new Promise(process.nextTick);
  expect(useAuthStore.getState().data).toBeNull();
  expect(entries.secure.get("persist_auth") ?? "signed out").not.toContain("rawToken");
  expect(entries.ordinary.has("persist:auth")).toBe(false);
});
