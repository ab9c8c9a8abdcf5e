import { vendorReturns } from "@/services/links/vendorReturns";
import { settings } from "@/settings";
import { useDeeplinkStore } from "@/stores/useDeeplinkStore";

import { redirectSystemPath } from "./redirectSystemPath";

const HOTEL = { path: "hotels/x", params: { a: 1 }, isWithRouter: true };

async function receive(path: string, initial = true) {
  useDeeplinkStore.getState().resetDeeplink();
  const opened = await redirectSystemPath({ path, initial });
  return [opened, useDeeplinkStore.getState().deeplink];
}

afterEach(() => {
  settings.appsflyerDevKey = "";
});

test.each([
  ["HTTPS://www.zelmor.example/hotels/x?a=1", HOTEL],
  ["HTTP://WWW.zelmor.example/hotels/x?a=1", HOTEL],
  ["Zelmor://hotels/x?a=1", HOTEL],
  [
    "https://www.zelmor.example/support/unsubscribe",
    {
      path: "support/unsubscribe",
      params: {},
      page: "https://www.zelmor.example/support/unsubscribe",
      isWithRouter: true,
    },
  ],
  ["zelmor:///", null],
  ["https://www.zelmor.example/favorites", null],
  ["zelmor://live-activity-cart", null],
  ["https://click.example/hotels/x", null],
])("opens %s, and keeps the link where no route answers", async (address, record) => {
  expect(await receive(address)).toEqual([address, record]);
});

test.each([
  ["zelmor://favorites?toString=1&a=1#b", "zelmor://favorites?a=1#b"],
  ["zelmor://favorites?valueOf", "zelmor://favorites"],
  ["zelmor://?a=1&valueOf", "zelmor://?a=1"],
  ["zelmor://hotels/toString?a=toString&a=%zz", "zelmor://hotels/toString?a=toString&a=%zz"],
])("hands the router no parameter of %s that it would call", async (address, opened) => {
  expect((await receive(address))[0]).toBe(opened);
});

test("the router finds its own screens behind the web site's language, too", async () => {
  const address = "https://www.zelmor.example/";
  expect(await receive(`${address}en-us/favorites`)).toEqual([`${address}favorites`, null]);
  expect(await receive(`${address}en-us`)).toEqual([address, null]);
});

test("leaves the app's scheme to the attribution service where there is one", async () => {
  settings.appsflyerDevKey = "key";
  expect(await receive("zelmor://hotels/x?a=1")).toEqual(["zelmor://hotels/x?a=1", null]);
  expect(await receive("https://www.zelmor.example/hotels/x?a=1")).toEqual([expect.anything(), HOTEL]);
});

test("routes no return from a payment page, and keeps each result until it is taken, whichever comes first", async () => {
  const listResults = () => vendorReturns.list().map(({ redirectResult }) => redirectResult);
  expect(await receive("zelmor://adyen/?redirectResult=a%2Bb%21")).toEqual(["", null]);
  expect(await receive("ZELMOR://ADYEN?redirectResult=open", false)).toEqual(["", null]);
  expect(await receive("zelmor://safepay?payment_intent=pi", false)).toEqual(["", null]);
  expect(listResults()).toEqual(["open", "a+b!"]);

  for (const result of ["open", "early"]) vendorReturns.take(result);
  await receive("zelmor://adyen?redirectResult=open", false);
  await receive("zelmor://adyen?redirectResult=early", false);
  expect(listResults()).toEqual(["a+b!"]);
});

test.each(["zelmor://?a=1", "zelmor://expo-development-client/?url=http%3A%2F%2F10.0.0.1%3A8081"])(
  "%s leaves the guest of an open app where they are",
  async (address) => {
    expect(await receive(address)).toEqual([address, null]);
    expect(await receive(address, false)).toEqual(["", null]);
  },
);

test("keeps the link of an open app until the router has moved", async () => {
  expect(await receive("zelmor://hotels/x?a=1", false)).toEqual([expect.anything(), null]);
  await new Promise((resolve) => setTimeout(resolve, 1));
  expect(useDeeplinkStore.getState().deeplink).toEqual(HOTEL);
});
