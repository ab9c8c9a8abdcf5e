/** @jest-environment node */
// Whole stories, told with the app's own requests: what one call changes, every later read shows.
import type { FastifyInstance } from "fastify";

import { canBookOfferRequest } from "@/api/bookings/canBookOffer";
import { cancelBookingRequest } from "@/api/bookings/cancelBooking";
import { changeDateBookingRequest } from "@/api/bookings/changeDateBooking";
import { getBookingRequest } from "@/api/bookings/getBooking";
import { getBookingToCancelOfflineRequest } from "@/api/bookings/getBookingToCancelOffline";
import { shareBookingRequest } from "@/api/bookings/shareBooking";
import { updateAddonsBookingRequest } from "@/api/bookings/updateAddonsBooking";
import type { RequestDescriptor } from "@/api/clients";
import { listHotelAvailabilitiesRequest } from "@/api/hotels/listHotelAvailabilities";
import { adyenBookingCheckoutRequest } from "@/api/orders/adyenBookingCheckout";
import { adyenBookingPaymentDetailsRequest } from "@/api/orders/adyenBookingPaymentDetails";
import { applyPromotionCodeRequest } from "@/api/orders/applyPromotionCode";
import { confirmBookingRequest } from "@/api/orders/confirmBooking";
import { confirmSMSCodeBookingRequest } from "@/api/orders/confirmSMSCodeBooking";
import { createCustomerOrderRequest } from "@/api/orders/createCustomerOrder";
import { createGuestOrderRequest } from "@/api/orders/createGuestOrder";
import { getOrderAdyenPaymentMethodsRequest } from "@/api/orders/getOrderAdyenPaymentMethods";
import { pciBookingCheckoutRequest } from "@/api/orders/pciBookingCheckout";
import { requestBookingPaymentRequest } from "@/api/orders/requestBookingPayment";
import { sendCustomerSurveyRequest } from "@/api/orders/sendCustomerSurvey";
import { setAddonBookingRequest } from "@/api/orders/setAddonBooking";
import { stripeBookingCheckoutRequest } from "@/api/orders/stripeBookingCheckout";
import { updateBookingDetailRequest } from "@/api/orders/updateBookingDetail";
import { addReservationReviewRequest } from "@/api/reviews/addReservationReview";
import { addReservationReviewPromoterScoreRequest } from "@/api/reviews/addReservationReviewPromoterScore";
import { getReservationReviewRequest } from "@/api/reviews/getReservationReview";
import { TunnelBookingDTOSchema, type TunnelBookingDTO } from "@/api/schemas/booking";
import { ReservationReviewDTOSchema, type BookingDTO } from "@/api/schemas/bookings";
import type { ListHotelAvailabilitiesOutput } from "@/api/schemas/hotelPage";
import {
  AdyenCheckoutResultSchema,
  OrderAdyenPaymentMethodsSchema,
  StripeCheckoutResultSchema,
} from "@/api/schemas/payments";
import type { ListUserBookingsOutput, RegisterAnonymousUserOutput } from "@/api/schemas/users";
import { listUserBookingsRequest } from "@/api/users/listUserBookings";
import { registerAnonymousUserRequest } from "@/api/users/registerAnonymousUser";
import { getPriceDifference, type PricedDay } from "@/screens/reservation/change-date/priceDifference";

import { addDays, dayOf } from "../hotels/dates";
import { createBackend } from "../server";
import { Caller } from "../testing/caller";
import { someOffer, type SomeOffer } from "../testing/someOffer";
import type { Charge } from "./charges";

let app: FastifyInstance;
let caller: Caller;
beforeAll(async () => {
  app = await createBackend();
  caller = new Caller(app);
});
beforeEach(() => app.inject({ method: "POST", url: "/_dev/reset" }));
afterAll(() => app.close());

const booking = async (request: RequestDescriptor): Promise<TunnelBookingDTO> =>
  TunnelBookingDTOSchema.parse(await caller.get(request));
const read = (bookingUUID: string) => booking(getBookingRequest({ bookingUUID }));

const ordered = ({ ratePlanId, ratePlanPolicyUuid, checkinDate }: SomeOffer) => ({
  ratePlanUuid: ratePlanId,
  ratePlanPolicyUuid,
  checkinDate,
  quantity: 1,
  origin: 8,
});
async function order(offer: SomeOffer, email = "noor@zelmor.example", quantity = 1) {
  const { apiToken } = await caller.signIn(email);
  const data = { ...ordered(offer), quantity };
  return { apiToken, ...(await booking(createCustomerOrderRequest({ data, apiToken }))) };
}
const details = (bookingUuid: string, more: object = {}) =>
  booking(
    updateBookingDetailRequest({
      bookingUuid,
      data: { customerComment: "", termsAndConditionsOfUse: true, newsletterSubscription: true, ...more },
    }),
  );

const pay = async (bookingUuid: string, data: object) =>
  StripeCheckoutResultSchema.parse(
    await caller.get(
      stripeBookingCheckoutRequest({ bookingUuid, userLanguage: "en", userCurrency: "EUR", data }),
    ),
  );

const payAtHotel = () =>
  someOffer({
    hotel: ({ fees, isOnRequest }) => fees === 0 && !isOnRequest,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
const prepaid = (provider: "adyen" | "stripe-connect") =>
  someOffer({
    hotel: ({ onlineProvider, isOnRequest }) => onlineProvider === provider && !isOnRequest,
    policy: ({ paymentType }) => paymentType === "online",
  });

test("a stay paid at the hotel: ordered, given a wish, confirmed, moved and cancelled", async () => {
  const offer = payAtHotel();
  const { apiToken, bookingUuid, ...created } = await order(offer);
  expect(created).toMatchObject({
    marking: "in-progress",
    isAnonymous: false,
    onlinePayment: { type: "none", amount: null },
  });
  const listed = async () =>
    (
      await caller.get<ListUserBookingsOutput>(
        listUserBookingsRequest({ apiToken, params: { "checkin-after": dayOf(new Date()) } }),
      )
    ).bookings!.map((each) => [each.bookingUuid, each.marking]);
  expect(await listed()).toEqual([]);

  await details(bookingUuid, { arrivalTime: "12:30", customerComment: "A quiet room" });
  expect(await read(bookingUuid)).toMatchObject({ arrivalTime: "12:30", customerComment: "A quiet room" });
  // What is left out the second time is cleared.
  expect(await details(bookingUuid)).toMatchObject({ arrivalTime: null, customerComment: "" });

  expect(await booking(confirmBookingRequest({ bookingUuid }))).toMatchObject({
    marking: "confirmed",
    isActive: true,
  });
  expect((await caller.call(confirmBookingRequest({ bookingUuid }))).body).toMatchObject({
    errors: [{ code: "17002" }],
  });

  const changeDate = addDays(offer.checkinDate, 1);
  const isOpenThen =
    (
      await caller.call(
        canBookOfferRequest({ offerId: offer.ratePlanId, params: { checkinDate: changeDate } }),
      )
    ).status === 200;
  const day = isOpenThen ? changeDate : addDays(offer.checkinDate, 2);
  const moved = await booking(
    changeDateBookingRequest({ bookingUuid, data: { changeDate: day, origin: 8 } }),
  );
  expect(moved).toMatchObject({ checkinDate: day, marking: "confirmed" });
  expect((await read(bookingUuid)).marking).toBe("cancelled-changed-date");

  await caller.get(
    cancelBookingRequest({
      bookingUuid: moved.bookingUuid,
      data: { reasonCode: "OTHER", reasonMessage: "", origin: 8 },
    }),
  );
  expect(await listed()).toEqual([
    [bookingUuid, "cancelled-changed-date"],
    [moved.bookingUuid, "cancelled"],
  ]);
});

const paidThere = {
  hotel: ({ feesCollector, isOnRequest, addonCategories }: SomeOffer["hotel"]) =>
    !feesCollector && !isOnRequest && addonCategories.length > 0,
  policy: ({ paymentType }: { paymentType: string }) => paymentType === "at-the-hotel",
};
test.each([
  ["a room", { ...paidThere }, 1],
  ["two day passes", { ...paidThere, family: "daypasses" }, 2],
  ["an experience", { ...paidThere, family: "lumivale" }, 1],
  ["a sliding stay", { ...paidThere, ratePlan: ({ isDurationOverride }) => !!isDurationOverride }, 1],
  [
    "a stay that ends past midnight",
    { ...paidThere, city: "london", ratePlan: ({ timeslot }) => timeslot.slice(-5) < timeslot.slice(0, 5) },
    1,
  ],
  ["a room that is taxed on top", { ...paidThere, city: "new-york" }, 1],
] satisfies [string, Parameters<typeof someOffer>[0], number][])(
  "%s moved to another day costs as much more as the calendar says",
  async (_, wanted, quantity) => {
    const offer = someOffer(wanted);
    const { bookingUuid, offer: sold } = await order(offer, "noor@zelmor.example", quantity);
    await booking(
      setAddonBookingRequest({ bookingUuid, data: { addonId: sold.availableAddons[0]!.id, quantity: 2 } }),
    );
    await details(bookingUuid, { arrivalTime: "12:00" });
    const before = await booking(confirmBookingRequest({ bookingUuid }));

    const calendar = await caller.get<ListHotelAvailabilitiesOutput>(
      listHotelAvailabilitiesRequest({
        id: offer.hotel.id,
        params: { offerId: offer.ratePlanId, withPrice: true },
      }),
    );
    const days = Object.entries(calendar) as [string, PricedDay][];
    const priceHere = (calendar[offer.checkinDate] as PricedDay).price.amount;
    const [changeDate, day] = days.find(
      ([, { status, price }]) => status === "open" && price.amount !== priceHere,
    )!;
    const after = await booking(changeDateBookingRequest({ bookingUuid, data: { changeDate, origin: 8 } }));
    expect(after).toMatchObject({ checkinDate: changeDate, arrivalTime: "12:00", addons: before.addons });
    for (const [areAllTaxesWanted, breakdown] of [
      [false, "breakdown"],
      [true, "breakdownB"],
    ] as const) {
      const promised = getPriceDifference(before, day, areAllTaxesWanted)!.amount;
      const total = (record: TunnelBookingDTO) => record[breakdown].total.customerPrice.amount;
      expect(promised).not.toBe(0);
      // Taxes are rounded for each pass here, and for all together there.
      expect(Math.abs(total(after) - total(before) - promised)).toBeLessThanOrEqual(quantity);
    }
  },
);

test("in New York, too, an offer costs in the checkout what its page says, with and without taxes", async () => {
  const offer = someOffer({
    city: "new-york",
    hotel: ({ policies }) => policies === "three",
    policy: ({ cancellationPolicy }) => cancellationPolicy.type === "none",
  });
  const { breakdown, breakdownB, offer: sold } = await order(offer);
  const policy = sold.ratePlanPolicies!.find(({ uuid }) => uuid === offer.ratePlanPolicyUuid)!;
  expect(breakdown.total.customerPrice).toEqual(policy.slotPriceWithPolicyReduction.withBookingFeesAmount);
  expect(breakdownB!.total.customerPrice).toEqual(
    policy.slotPriceWithPolicyReductionB!.withBookingFeesAmount,
  );
});

test("nobody gets more of an add-on than there is", async () => {
  const PARKING = 20;
  const { bookingUuid, offer } = await order(
    someOffer({ hotel: ({ addonCategories }) => addonCategories.includes(PARKING) }),
  );
  const { id: addonId } = offer.availableAddons.find(({ maxUnit }) => maxUnit === 1)!;
  const take = async (quantity: number) =>
    (await caller.call(setAddonBookingRequest({ bookingUuid, data: { addonId, quantity } }))).status;
  expect([await take(1), await take(2)]).toEqual([200, 400]);
});

test("add-ons and codes change the price; a preview of add-ons stores nothing", async () => {
  const offer = someOffer({
    hotel: ({ fees, isOnRequest, acceptsGiftCards, addonCategories }) =>
      fees === 0 && !isOnRequest && acceptsGiftCards && addonCategories.length > 0,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
  const { bookingUuid, offer: sold, breakdown } = await order(offer);
  const addon = sold.availableAddons[0]!;
  const total = (record: TunnelBookingDTO) => record.breakdown.total.customerPrice.amount;
  const before = breakdown.total.customerPrice.amount;

  const with2 = await booking(
    setAddonBookingRequest({ bookingUuid, data: { addonId: addon.id, quantity: 2 } }),
  );
  expect(with2.addons).toEqual([expect.objectContaining({ id: addon.id, quantity: 2 })]);
  expect(total(with2)).toBe(before + 2 * addon.unitPrice!.amount);

  const gift = await booking(applyPromotionCodeRequest({ bookingUuid, data: { promoCode: "gift20" } }));
  expect(gift.promotionCode).toMatchObject({
    code: "GIFT20",
    type: "gift_card_code",
    amount: { amount: 2000 },
  });
  expect(total(gift)).toBe(total(with2) - 2000);
  expect(
    (await caller.call(applyPromotionCodeRequest({ bookingUuid, data: { promoCode: "NOTHING" } }))).status,
  ).toBe(400);
  expect(total(await booking(applyPromotionCodeRequest({ bookingUuid, data: { promoCode: null } })))).toBe(
    total(with2),
  );

  await details(bookingUuid);
  await booking(confirmBookingRequest({ bookingUuid }));
  const change = (persist: boolean) =>
    booking(updateAddonsBookingRequest({ bookingUuid, data: { addons: { [addon.id]: 0 }, persist } }));
  expect(total(await change(false))).toBe(before);
  expect((await read(bookingUuid)).addons).toHaveLength(1);
  await change(true);
  expect((await read(bookingUuid)).addons).toHaveLength(0);
});

test("a card payment: refused, then asked for a further step, then done once", async () => {
  const { bookingUuid, onlinePayment } = await order(prepaid("stripe-connect"));
  expect(onlinePayment.type).toBe("stripe");
  await details(bookingUuid);
  expect((await caller.call(confirmBookingRequest({ bookingUuid }))).status).toBe(409);

  const requested = await booking(requestBookingPaymentRequest({ bookingUuid }));
  const again = await booking(requestBookingPaymentRequest({ bookingUuid }));
  const { paymentIntentId } = requested.onlinePayment;
  expect(again.onlinePayment.paymentIntentId).toBe(paymentIntentId);

  expect((await pay(bookingUuid, { paymentMethodId: "pm_declined" })).error).toBeTruthy();
  expect(await pay(bookingUuid, { paymentMethodId: "pm_action" })).toMatchObject({
    requiresAction: true,
    paymentGatewayClientSecret: requested.onlinePayment.clientSecret,
  });
  expect((await read(bookingUuid)).marking).toBe("customer-payment-requested");
  expect((await pay(bookingUuid, { paymentMethodId: "pm_action", paymentIntentId })).requiresAction).toBe(
    false,
  );
  expect(await pay(bookingUuid, { paymentIntentId })).toMatchObject({ requiresAction: false });
  expect(await read(bookingUuid)).toMatchObject({
    marking: "confirmed-awaiting-payment-capture",
    onlinePayment: { amount: null },
  });
});

test("a payment with a regional method goes through its own page", async () => {
  const { bookingUuid } = await order(prepaid("adyen"));
  await booking(requestBookingPaymentRequest({ bookingUuid }));
  const { paymentMethods } = OrderAdyenPaymentMethodsSchema.parse(
    await caller.get(getOrderAdyenPaymentMethodsRequest({ bookingUuid })),
  );
  expect(paymentMethods.map(({ type }) => type)).toContain("scheme");

  const pay = async (paymentMethod: object) =>
    AdyenCheckoutResultSchema.parse(
      await caller.get(
        adyenBookingCheckoutRequest({
          bookingUuid,
          paymentRequest: { data: { paymentMethod }, isValid: true },
        }),
      ),
    );
  expect(await pay({ type: "scheme", holderName: "Declined" })).toMatchObject({ status: "refused" });
  expect(await pay({ type: "paynow" })).toMatchObject({ action: { type: "qrCode" } });
  expect(await pay({ type: "grabpay_SG" })).toMatchObject({ action: { type: "redirect" } });
  const result = await caller.get(
    adyenBookingPaymentDetailsRequest({ bookingUuid, paymentRequest: { details: { redirectResult: "ok" } } }),
  );
  expect(result).toMatchObject({ status: "received" });
  expect((await read(bookingUuid)).marking).toBe("confirmed-awaiting-payment-capture");
});

test("a card held as a guarantee", async () => {
  const offer = someOffer({ policy: ({ paymentType }) => paymentType === "credit-card-tokenization" });
  const { bookingUuid, onlinePayment } = await order(offer);
  expect(onlinePayment.type).toBe("pci");
  await booking(requestBookingPaymentRequest({ bookingUuid }));
  await booking(pciBookingCheckoutRequest({ bookingUuid, data: { pciToken: "tok_1", cardType: null } }));
  expect((await read(bookingUuid)).isActive).toBe(true);
});

test("a guest confirms with the code of an SMS and finds the booking again", async () => {
  const person = {
    email: "lena+sms@mail.example",
    firstName: "Lena",
    lastName: "Berg",
    phoneNumber: "+33612345670",
  };
  const { accountId } = await caller.get<RegisterAnonymousUserOutput>(
    registerAnonymousUserRequest({ data: { ...person, language: "FR" } }),
  );
  const { bookingUuid, ...created } = await booking(
    createGuestOrderRequest({
      data: {
        ...ordered(payAtHotel()),
        guestFirstName: person.firstName,
        guestLastName: person.lastName,
        guestPhoneNumber: person.phoneNumber,
        customerUuid: accountId,
      },
    }),
  );
  expect(created).toMatchObject({
    isAnonymous: true,
    customerVerificationRequested: true,
    customer: { email: person.email },
  });
  await details(bookingUuid);
  const confirm = (confirmationCode: string) =>
    confirmSMSCodeBookingRequest({ bookingUuid, data: { confirmationCode } });
  expect((await caller.call(confirm("0000"))).body).toEqual({
    detail: "error.booking.invalidSmsValidationCode",
  });
  const { bookingReference } = await booking(confirm("1234"));

  await caller.get(
    sendCustomerSurveyRequest({ orderUuid: bookingUuid, data: { segment: "work", comment: "" } }),
  );
  expect((await read(bookingUuid)).hasAnsweredToSurvey).toBe(true);

  const find = (params: object) => getBookingToCancelOfflineRequest({ bookingReference, params });
  expect(await caller.get<BookingDTO>(find({ phoneNumber: person.phoneNumber }))).toMatchObject({
    bookingUuid,
  });
  expect((await caller.call(find({ email: "other@mail.example" }))).status).toBe(404);
  expect((await caller.call(find({}))).status).toBe(404);
});

test("a code sent by SMS confirms no unpaid order; paying does", async () => {
  const { bookingUuid, ...created } = await order(prepaid("stripe-connect"), "sam.sms@zelmor.example");
  expect(created).toMatchObject({ customerVerificationRequested: true, onlinePayment: { type: "stripe" } });
  await details(bookingUuid);
  const code = confirmSMSCodeBookingRequest({ bookingUuid, data: { confirmationCode: "1234" } });
  expect(await caller.call(code)).toMatchObject({ status: 409, body: { errors: [{ code: "13008" }] } });

  await booking(requestBookingPaymentRequest({ bookingUuid }));
  await pay(bookingUuid, { paymentMethodId: "pm_1" });
  expect((await read(bookingUuid)).marking).toBe("confirmed-awaiting-payment-capture");
});

test("an account that confirms paid bookings, too, enters its code after the payment", async () => {
  const { bookingUuid } = await order(prepaid("stripe-connect"), "ruth.sms.strict@zelmor.example");
  await details(bookingUuid);
  await booking(requestBookingPaymentRequest({ bookingUuid }));
  await pay(bookingUuid, { paymentMethodId: "pm_1" });
  expect((await read(bookingUuid)).marking).toBe("customer-verification-requested");
  await booking(confirmSMSCodeBookingRequest({ bookingUuid, data: { confirmationCode: "1234" } }));
  expect((await read(bookingUuid)).marking).toBe("confirmed");
});

test("every card that pays is charged; the same one sent again isn't", async () => {
  const { bookingUuid, reference } = await order(prepaid("stripe-connect"));
  await booking(requestBookingPaymentRequest({ bookingUuid }));
  const charged = async () =>
    (await app.inject("/_dev/charges")).json<Charge[]>().map((charge) => [charge.reference, charge.method]);
  await pay(bookingUuid, { paymentMethodId: "pm_1" });
  await pay(bookingUuid, { paymentMethodId: "pm_1" });
  expect(await charged()).toEqual([[reference, "pm_1"]]);
  await pay(bookingUuid, { paymentMethodId: "pm_2" });
  expect(await charged()).toHaveLength(2);
});

test.each([
  [true, "confirmed"],
  [false, "refused"],
])("the hotel answers a booking on request with %s", async (isAccepted, marking) => {
  const offer = someOffer({
    hotel: ({ fees, isOnRequest }) => fees === 0 && isOnRequest,
    policy: ({ paymentType }) => paymentType === "at-the-hotel",
  });
  const { bookingUuid, reference } = await order(offer);
  await details(bookingUuid);
  expect((await booking(confirmBookingRequest({ bookingUuid }))).marking).toBe(
    "hotel-confirmation-requested",
  );
  const answer = () =>
    app.inject({ method: "POST", url: `/_dev/requests/${reference}`, payload: { isAccepted } });
  expect((await answer()).statusCode).toBe(204);
  expect((await read(bookingUuid)).marking).toBe(marking);
  expect((await answer()).statusCode).toBe(400);
});

test("refusals say why in the app's words", async () => {
  const offer = payAtHotel();
  const { apiToken } = await caller.signIn("ben.busy@zelmor.example");
  const create = (change: object) =>
    caller.call(createCustomerOrderRequest({ data: { ...ordered(offer), ...change }, apiToken }));
  expect((await create({})).body).toEqual({ detail: "error.booking.too_much_booking_on_single_date" });
  expect((await create({ checkinDate: "2020-01-01" })).body).toMatchObject({ errors: [{ code: "13004" }] });
  expect(await create({ addons: { "no-such-extra": 1 } })).toMatchObject({ status: 400 });
  expect((await create({ ratePlanUuid: "nothing" })).body).toMatchObject({ errors: [{ code: "13005" }] });

  const check = (checkinDate: string) =>
    caller.call(canBookOfferRequest({ offerId: offer.ratePlanId, params: { checkinDate } }));
  expect(await check("2020-01-01")).toMatchObject({
    status: 409,
    body: { message: "error.booking.no.availability.found", errors: [{ code: "12004" }] },
  });
  expect(await caller.call(createCustomerOrderRequest({ data: ordered(offer), apiToken: "old" }))).toEqual({
    status: 401,
    body: "",
  });
});

test("past stays are reviewed once; a booking is shared five times at most", async () => {
  const { apiToken } = await caller.signIn("camille@zelmor.example");
  const today = dayOf(new Date());
  const page = async (params: object) =>
    caller.get<ListUserBookingsOutput>(listUserBookingsRequest({ apiToken, params }));
  const past = await page({ "checkout-before": today, page: 1 });
  const second = await page({ "checkout-before": today, page: 2 });
  const ahead = await page({ "checkin-after": today, page: 1 });
  expect(past.pagination).toMatchObject({ page: 1, lastPage: 2 });
  expect(ahead.pagination).toMatchObject({ page: 1, lastPage: 2 });
  const later = await page({ "checkin-after": today, page: 2 });
  const withoutSlot = [...ahead.bookings!, ...later.bookings!].filter(({ offer }) => !offer.timeslot);
  expect(withoutSlot).toHaveLength(1);
  const { bookingReference, customer } = withoutSlot[0]!;
  const params = { email: customer.email };
  await caller.get(getBookingToCancelOfflineRequest({ bookingReference, params }));
  expect(second.bookings!.length).toBe(past.pagination.total - past.bookings!.length);

  const [uuid, another] = past.bookings!.flatMap(({ reviewUuid }) => reviewUuid ?? []) as [string, string];
  ReservationReviewDTOSchema.parse(await caller.get(getReservationReviewRequest({ uuid })));
  const ratings = {
    checkinRating: 5,
    hotelFacilitiesRating: 4,
    roomCleanlinessRating: 5,
    staffRating: 5,
    valueForMoneyRating: 3,
  };
  const review = addReservationReviewRequest({
    uuid,
    data: { guestFirstName: "", guestLastName: "Martin", recommendationRating: 9, ...ratings },
  });
  expect((await caller.call(review)).status).toBe(201);
  expect((await caller.call(review)).status).toBe(400);
  // Whether a guest recommends the brand is asked once, not for every stay.
  await caller.call(addReservationReviewPromoterScoreRequest({ uuid, data: { score: 9 } }));
  expect(await caller.get(getReservationReviewRequest({ uuid: another }))).toMatchObject({
    hasCustomerPromoterScore: true,
  });

  const data = {
    toFirstname: "Ana",
    toLastname: "Ruiz",
    toEmail: "ana@mail.example",
    fromFirstname: "Camille",
    message: "Come along",
    showPrice: false,
  };
  const share = () => caller.call(shareBookingRequest({ uuid: ahead.bookings![0]!.bookingUuid, data }));
  for (let count = 0; count < 5; count += 1) expect((await share()).status).toBe(201);
  expect((await share()).body).toEqual({ detail: "error.booking.max_share_count_exceeded" });
});
