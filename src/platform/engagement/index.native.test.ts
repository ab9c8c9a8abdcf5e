import Braze from "@braze/react-native-sdk";

import { consentNotice } from "../consent";
import { engagement } from "./index.native";

jest.mock("@/settings", () => ({ settings: { brazeApiKey: "key", brazeEndpoint: "sdk.example" } }));
jest.mock("@braze/react-native-sdk", () => ({
  __esModule: true,
  default: new Proxy({ Events: { PUSH_NOTIFICATION_EVENT: "push" } } as Record<string, unknown>, {
    get: (kit, name: string) => (kit[name] ??= jest.fn()),
  }),
}));
const kit = jest.mocked(Braze);

test.each<[string, () => void, keyof typeof Braze, unknown[]]>([
  ["start", () => engagement.start(), "initialize", ["key", "sdk.example"]],
  ["token", () => engagement.registerPushToken("token"), "registerPushToken", ["token"]],
  ["event", () => engagement.logEvent("share", { a: 1 }), "logCustomEvent", ["share", { a: 1 }]],
  [
    "purchase",
    () => engagement.logPurchase({ productId: "p", price: 12.5, currency: "EUR", quantity: 1 }),
    "logPurchase",
    ["p", "12.5", "EUR", 1, undefined],
  ],
])("hands over: %s", (_name, call, operation, values) => {
  call();
  expect(kit[operation]).toHaveBeenCalledWith(...values);
});

test("changes the user before it tells the user's details", () => {
  const user = { id: "u", email: "e@x.example", firstName: "A", lastName: "B", phoneNumber: "+331" };
  engagement.setUser(user);
  const [changed, told] = [kit.changeUser, kit.setEmail].map(
    (call) => jest.mocked(call).mock.invocationCallOrder[0]!,
  );
  expect(changed).toBeLessThan(told!);
  expect(kit.setPhoneNumber).toHaveBeenCalledWith("+331");
});

test("tells a notification that was opened from one that has only arrived", () => {
  const listener = jest.fn();
  engagement.onPush(listener);
  const deliver = jest.mocked(kit.addListener).mock.calls[0]![1] as (event: unknown) => void;
  deliver({ url: "zelmor://account/bookings", payload_type: "push_opened" });
  deliver({ url: "", payload_type: "push_received" });
  expect(listener.mock.calls.map(([event]) => event)).toEqual([
    { url: "zelmor://account/bookings", wasOpened: true },
    { url: undefined, wasOpened: false },
  ]);
});

test("gives the notification that launched the app", async () => {
  jest.mocked(kit.getInitialPushPayload).mockImplementationOnce((answer) => answer(null));
  await expect(engagement.getLaunchNotification()).resolves.toBeUndefined();
});

test("for a guest who has refused, sees to notifications and forgets a deleted account", () => {
  jest.clearAllMocks();
  jest.spyOn(consentNotice, "isRefused").mockImplementation((vendor) => vendor === "braze");
  engagement.start();
  engagement.registerPushToken("token");
  engagement.setUser({ id: "u", email: "e@x.example", firstName: "A", lastName: "B", phoneNumber: "+331" });
  engagement.logEvent("share");
  engagement.logPurchase({ productId: "p", price: 1, currency: "EUR", quantity: 1 });
  expect(kit.initialize).toHaveBeenCalledTimes(1);
  expect(kit.registerPushToken).toHaveBeenCalledTimes(1);
  for (const call of [kit.changeUser, kit.setEmail, kit.logCustomEvent, kit.logPurchase])
    expect(call).not.toHaveBeenCalled();

  engagement.eraseUser("u");
  expect(kit.changeUser).toHaveBeenCalledWith("u");
  for (const call of [kit.setEmail, kit.setFirstName, kit.setLastName, kit.setPhoneNumber])
    expect(call).toHaveBeenCalledWith(null);
  expect(kit.requestImmediateDataFlush).toHaveBeenCalledTimes(1);
});
