import { fastStore } from "../fast-store";
import { consentNotice } from ".";

const enabled = (entries: { id: string; enabled: boolean }[]) =>
  entries.filter((entry) => entry.enabled).map((entry) => entry.id);

test("goes from shown to answered, and keeps the answer", async () => {
  const onVisibility = jest.fn();
  const onConsent = jest.fn();
  consentNotice.onVisibilityChange(onVisibility);
  const stopListening = consentNotice.onConsentChanged(onConsent);
  expect(enabled((await consentNotice.getStatus()).vendors)).toEqual([]);

  consentNotice.present();
  expect(consentNotice.isVisible()).toBe(true);
  consentNotice.choose({ vendors: ["kameleoon"], purposes: ["experience_improvement"] });
  expect(consentNotice.isVisible()).toBe(false);
  expect([onVisibility.mock.calls.length, onConsent.mock.calls.length]).toEqual([2, 1]);
  const chosen = await consentNotice.getStatus();
  expect([enabled(chosen.vendors), enabled(chosen.purposes)]).toEqual([
    ["kameleoon"],
    ["experience_improvement"],
  ]);

  consentNotice.acceptAll();
  const { vendors, purposes } = await consentNotice.getStatus();
  expect([...vendors, ...purposes].every((entry) => entry.enabled)).toBe(true);

  stopListening();
  consentNotice.declineAll();
  expect(enabled((await consentNotice.getStatus()).vendors)).toEqual([]);
  expect(onConsent).toHaveBeenCalledTimes(2);
});

test("knows at once what was refused, also at the next launch", () => {
  const vendors = ["braze", "appsflyer", "amplitude"] as const;
  const refused = (notice: typeof consentNotice) => vendors.filter((vendor) => notice.isRefused(vendor));
  const relaunched = () => {
    let notice = consentNotice;
    jest.isolateModules(() => (notice = require(".").consentNotice));
    return notice;
  };
  fastStore.removeItem("consent-notice");
  expect(refused(relaunched())).toEqual([]);
  consentNotice.choose({ vendors: ["amplitude"], purposes: [] });
  expect(refused(consentNotice)).toEqual(["braze", "appsflyer"]);
  expect(refused(relaunched())).toEqual(["braze", "appsflyer"]);
  fastStore.setItem("consent-notice", "broken");
  expect(refused(relaunched())).toEqual([]);
});

test("takes an answer that the device has no room to keep", async () => {
  consentNotice.acceptAll();
  consentNotice.present();
  jest.spyOn(console, "warn").mockImplementation();
  jest.spyOn(fastStore, "setItem").mockImplementationOnce(() => {
    throw new Error("full");
  });
  consentNotice.declineAll();
  expect(consentNotice.isVisible()).toBe(false);
  expect(enabled((await consentNotice.getStatus()).vendors)).toEqual([]);
  expect(fastStore.getItem("consent-notice")).toBeNull();
});
