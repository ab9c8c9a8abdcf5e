import { liveActivity } from "./index.ios";

interface Shown {
  hotelName: string;
  photoPath?: string;
}

/** The phone's lock screen, which outlives the app's process. */
const mockScreen: Shown[] = [];
let mockIsAllowed = true;
const mockPhotos = new Set<string>();
const mockAddresses: string[] = [];
let mockDownload: Promise<void> = Promise.resolve();

jest.mock("expo-widgets", () => ({
  widgetsDirectory: "file:///widgets/",
  createLiveActivity: () => ({
    getInstances: () =>
      mockScreen.map((shown) => ({
        update: async (props: Shown) => void Object.assign(shown, { photoPath: undefined }, props),
        end: async () => void mockScreen.splice(mockScreen.indexOf(shown), 1),
      })),
    start(props: Shown) {
      if (!mockIsAllowed) throw new Error("Live Activities are not supported");
      mockScreen.push({ ...props });
    },
  }),
}));
jest.mock("expo-file-system", () => {
  class File {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = folder + name;
    }
    get exists() {
      return mockPhotos.has(this.uri);
    }
    delete() {
      mockPhotos.delete(this.uri);
    }
    static async downloadFileAsync(url: string, file: File) {
      mockAddresses.push(url);
      await mockDownload;
      mockPhotos.add(file.uri);
    }
  }
  class Directory {
    list = () => [...mockPhotos].map((uri) => new File("", uri));
  }
  return { File, Directory };
});

const cart = (hotelName: string, endAtMs: number) => ({ hotelName, endAtMs }) as never;
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test("there is one activity, with a small picture of its own hotel", async () => {
  mockScreen.push({ hotelName: "From before the restart" }, { hotelName: "And another" });
  let arrive = () => {};
  mockDownload = new Promise((resolve) => (arrive = resolve));
  expect(await liveActivity.show(cart("Korianne", 1), "a.jpg")).toBe(true);
  expect(mockScreen).toMatchObject([{ hotelName: "Korianne" }]);

  await liveActivity.show(cart("Ondaval", 2), "b.jpg&w=640&q=75");
  arrive();
  await settle();
  expect(mockScreen).toEqual([
    expect.objectContaining({ hotelName: "Ondaval", photoPath: "file:///widgets/cart-2" }),
  ]);
  expect(mockAddresses).toEqual(["a.jpg", "b.jpg&w=256&q=75"]);

  await liveActivity.end();
  expect([mockScreen, [...mockPhotos]]).toEqual([[], []]);
});

test("says so when the guest allows none", async () => {
  mockIsAllowed = false;
  expect(await liveActivity.show(cart("Korianne", 3))).toBe(false);
});
