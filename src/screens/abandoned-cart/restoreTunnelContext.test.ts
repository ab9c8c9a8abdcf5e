import { canBookOffer } from "@/api/bookings/canBookOffer";
import { getHotelBySlug } from "@/api/hotels/getHotelBySlug";
import { listHotelRatePlans } from "@/api/hotels/listHotelRatePlans";
import { openModal } from "@/design-system/modals/modalStack";
import { captureSentryError } from "@/errors/captureSentryError";
import { parseISODate } from "@/i18n/dates";
import { queryClient } from "@/queries";
import { useTunnelStore, type TunnelContext } from "@/stores/useTunnelStore";

import { restoreTunnelContext, type RestoredCart } from "./restoreTunnelContext";

jest.mock("@/api/bookings/canBookOffer");
jest.mock("@/api/hotels/getHotelBySlug");
jest.mock("@/api/hotels/listHotelRatePlans");
jest.mock("@/design-system/modals/modalStack");
jest.mock("@/errors/captureSentryError");

const offer = (id: string, paymentType = "stripe") => ({ id, policies: [{ uuid: "flex", paymentType }] });
const hotel = { id: 7, slug: "korianne" };
const checkinDate = "2031-05-01";
const cart = (offerId: string, policy = "flex") => ({
  offerKey: `7:${offerId}:${policy}:${checkinDate}`,
  offerType: "zelmor",
  hotelSlug: hotel.slug,
  checkinDate,
  endAtMs: 0,
  quantity: 2,
});

beforeEach(() => {
  jest.resetAllMocks();
  queryClient.clear();
  useTunnelStore.getState().reset();
  jest.mocked(getHotelBySlug).mockResolvedValue(hotel as never);
  jest.mocked(listHotelRatePlans).mockResolvedValue({
    offersDaypass: { offers: [offer("pass"), offer("both", "pci")] },
    offerAvailabilities: { offers: [offer("room"), offer("both")] },
    offersLumivale: { offers: [offer("lumivale", "adyen")] },
  } as never);
});

test.each([
  ["pass", "daypass", "stripe"],
  ["both", "daypass", "pci"],
  ["room", "zelmor", "stripe"],
  ["lumivale", "zelmor", "adyen"],
])("finds the offer %s again", async (id, commercialType, paymentProvider) => {
  const { context } = await restoreTunnelContext(cart(id));
  expect(context).toMatchObject({ hotel, ratePlan: { id }, commercialType, paymentProvider, quantity: 2 });
  expect(canBookOffer).toHaveBeenCalledWith({
    offerId: id,
    params: { checkinDate, quantity: 2, addons: undefined },
  });
});

const soldOut = {
  isAxiosError: true,
  response: { status: 400, data: { message: "error.booking.no.availability.found" } },
};

const silence = new Error("no answer");

test.each<[string, ReturnType<typeof cart>, unknown, string | undefined, number]>([
  ["its offer is gone", cart("gone"), undefined, "Sorry, this offer is not available.", 0],
  ["its policy is gone", cart("room", "gone"), undefined, "Sorry, this offer is not available.", 0],
  [
    "its key is cut short",
    { ...cart("room"), offerKey: "7:room" },
    undefined,
    "Sorry, this offer is not available.",
    0,
  ],
  ["it has sold out", cart("room"), soldOut, "An error has occurred", 0],
  ["nobody says whether it is sold", cart("room"), silence, undefined, 1],
])("when %s, the checkout stays closed only with a reason", async (_case, left, failure, reason, reports) => {
  if (failure) jest.mocked(canBookOffer).mockRejectedValue(failure);
  const { context, isRefused = false, tellReason } = await restoreTunnelContext(left);
  expect([context?.ratePlan.id, isRefused]).toEqual(reason ? [undefined, true] : ["room", false]);
  tellReason?.();
  expect(jest.mocked(openModal).mock.calls.map(([, alert]) => alert?.title)).toEqual(reason ? [reason] : []);
  expect(captureSentryError).toHaveBeenCalledTimes(reports);
});

const never = () => new Promise<never>(() => undefined);

test.each<[string, () => void, string | undefined, number]>([
  [
    "the hotel's offers fail twice",
    () => jest.mocked(listHotelRatePlans).mockRejectedValueOnce(silence).mockRejectedValueOnce(silence),
    "room",
    1000,
  ],
  ["they fail each time", () => jest.mocked(listHotelRatePlans).mockRejectedValue(silence), undefined, 1000],
  ["they never come", () => jest.mocked(listHotelRatePlans).mockImplementation(never), undefined, 5000],
  [
    "nobody ever says whether it is sold",
    () => jest.mocked(canBookOffer).mockImplementation(never),
    "room",
    5000,
  ],
])("when %s, the guest soon has the checkout or is told of the failure", async (_case, fail, found, wait) => {
  jest.useFakeTimers();
  fail();
  const restored = jest.fn();
  void restoreTunnelContext(cart("room")).then(restored);
  await jest.advanceTimersByTimeAsync(wait);
  jest.useRealTimers();
  const [{ context, isRefused, tellReason }] = restored.mock.calls[0] as [RestoredCart];
  expect([context?.ratePlan.id, isRefused]).toEqual([found, undefined]);
  tellReason?.();
  expect(openModal).toHaveBeenCalledTimes(found ? 0 : 1);
});

test("takes the offer that is still at hand, unless it is another one", async () => {
  const held = {
    hotel,
    ratePlan: offer("room"),
    ratePlanPolicyUuid: "flex",
    checkinDate: parseISODate(checkinDate),
  } as unknown as TunnelContext;
  useTunnelStore.getState().setContext(held);
  expect((await restoreTunnelContext(cart("room"))).context).toBe(held);
  expect(getHotelBySlug).not.toHaveBeenCalled();
  expect(await restoreTunnelContext(cart("pass"))).toMatchObject({ context: { ratePlan: { id: "pass" } } });
});
