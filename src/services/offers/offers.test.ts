import type { CancellationType, PaymentType, RatePlanPolicyDTO } from "@/api/schemas/policies";

import { isTooLateToCancel } from "./isTooLateToCancel";
import { getFeeLines, getPolicyPrice } from "./offerPrice";
import { getPaymentAuthorization, getTitleByCancellationPolicy } from "./policies";
import { getChosenPolicy, getListedPolicies, getPoliciesOnSale, getPolicyListing } from "./policyChoice";
import { ALL_REASSURANCES, getReassuranceLines } from "./reassurances";

const euros = (units: number) => ({ amount: units * 100, subunitDivisor: 100, currency: "EUR" });

const HOTEL: PaymentType = "at-the-hotel";
const GUARANTEE: PaymentType = "credit-card-tokenization";
const FREE: CancellationType = "free-cancellation";
const FLEX: CancellationType = "flex-cancellation";
const NONE: CancellationType = "none";

interface Row {
  uuid?: string;
  pays?: PaymentType;
  cancels?: CancellationType;
  /** Off the price of 100 without and 110 with booking fees; 120 with all taxes. */
  reduction?: number;
  fees?: "zelmor" | "hotel" | "none";
  discount?: number;
}

function policy({
  uuid = "policy",
  pays = "online",
  cancels = FREE,
  reduction = 0,
  fees = "none",
  discount = 0,
}: Row = {}): RatePlanPolicyDTO {
  const slot = (base: number, withFees: number) => ({
    baseAmount: euros(base - reduction),
    withBookingFeesAmount: euros(withFees - reduction),
    withTaxesAndFeesAndBookingFeesAmount: euros(120 - reduction),
  });
  return {
    uuid,
    bookingFeesCollection: fees,
    paymentType: pays,
    isActive: true,
    slotPrice: slot(100, 110),
    slotPriceWithPolicyReduction: slot(100, 110),
    slotPriceWithPolicyReductionB: slot(115, 120),
    reductionPercentage: null,
    reductionAmount: euros(reduction),
    reductionAmountB: euros(reduction),
    comparativePrice: euros(150),
    comparativePriceB: euros(165),
    comparativeReductionPercentage: discount,
    comparativeReductionPercentageB: discount,
    cancellationPolicy: {
      type: cancels,
      isRefundable: cancels !== NONE,
      isCancellable: cancels !== NONE,
      cancellationLimit: cancels === FLEX ? 24 : null,
    },
  };
}

const later = policy({ uuid: "later", pays: HOTEL });
const flexible = policy({ uuid: "flexible", cancels: FLEX, reduction: 5 });
const prepaid = policy({ uuid: "prepaid", cancels: NONE, reduction: 12 });
const prepaidAtFullPrice = policy({ uuid: "prepaid", cancels: NONE });
const unknown = policy({ uuid: "unknown", cancels: "of-tomorrow" as CancellationType });
const uuids = (policies: RatePlanPolicyDTO[]) => policies.map(({ uuid }) => uuid).join(" ");

test.each([
  ["all three", [prepaid, flexible, later], "FR", "threePolicies", "later flexible prepaid", "later"],
  ["two at one price", [prepaidAtFullPrice, later], "FR", "samePrice", "later prepaid", "later"],
  ["two at different prices", [prepaid, later], "FR", "differentPrice", "later prepaid", "later"],
  ["none that is refundable", [prepaid, flexible], "FR", "default", "flexible prepaid", "flexible prepaid"],
  ["any in Singapore", [prepaidAtFullPrice, later], "SG", "default", "later", "later prepaid"],
  ["one", [prepaidAtFullPrice], "FR", "default", "", "prepaid"],
  [
    "a kind that this version doesn't know",
    [unknown, prepaid, later],
    "FR",
    "differentPrice",
    "later prepaid",
    "later",
  ],
])("an offer with policies of %s", (_, policies, country, listing, whileOff, whileOn) => {
  const found = getPolicyListing(policies, country, false);
  expect(found).toBe(listing);
  expect(uuids(getListedPolicies(policies, found, false))).toBe(whileOff);
  expect(uuids(getListedPolicies(policies, found, true))).toBe(whileOn);
});

test.each([
  ["the guest's choice", [later, flexible, prepaid], "prepaid", "prepaid"],
  ["free cancellation, also when the chosen one is gone", [prepaid, flexible, later], "gone", "later"],
  ["free cancellation, also when the chosen one is hidden", [later, prepaidAtFullPrice], "prepaid", "later"],
  ["the first that is listed", [prepaidAtFullPrice, flexible], undefined, "flexible"],
  ["the only one, though its row is hidden", [prepaidAtFullPrice], undefined, "prepaid"],
  [
    "one whose terms can be read, though its row is hidden",
    [unknown, prepaidAtFullPrice],
    undefined,
    "prepaid",
  ],
  ["one that has no name, where there is no other", [unknown], undefined, "unknown"],
  ["nothing without a policy", [], undefined, undefined],
])("chosen is %s", (_, policies, chosen, expected) => {
  const listed = getListedPolicies(policies, "default", false);
  expect(getChosenPolicy(policies, listed, chosen)?.uuid).toBe(expected);
});

const flexibleThere = policy({ uuid: "there", pays: HOTEL, cancels: FLEX });

/** Each policy as "uuid type", the chosen one last. The guest has chosen the flexible one, which lasts until 24 hours before. */
test.each([
  ["free", [later], "later free / later free", "later free / later free"],
  ["flexible", [flexible], "flexible flex / flexible flex", "flexible none / flexible none"],
  ["non-refundable", [prepaid], "prepaid none / prepaid none", "prepaid none / prepaid none"],
  ["unknown", [unknown], " / unknown of", " / unknown of"],
  [
    "free and flexible",
    [flexible, later],
    "later free, flexible flex / flexible flex",
    "later free / later free",
  ],
  [
    "free and non-refundable",
    [prepaid, later],
    "later free, prepaid none / later free",
    "later free, prepaid none / later free",
  ],
  [
    "flexible and non-refundable",
    [flexible, prepaid],
    "flexible flex, prepaid none / flexible flex",
    "prepaid none / prepaid none",
  ],
  [
    "flexible and non-refundable at the full price, which has no row",
    [flexible, prepaidAtFullPrice],
    "flexible flex / flexible flex",
    " / prepaid none",
  ],
  [
    "all three",
    [prepaid, flexible, later],
    "later free, flexible flex, prepaid none / flexible flex",
    "later free, prepaid none / later free",
  ],
  [
    "flexible, paid now or there",
    [flexible, flexibleThere],
    "flexible flex, there flex / flexible flex",
    "flexible none, there none / flexible none",
  ],
  [
    "flexible and unknown",
    [unknown, flexible],
    "flexible flex / flexible flex",
    "flexible none / flexible none",
  ],
])("a flexible policy is sold as long as it is one: %s", (_, policies, whileFree, onceOver) => {
  const sell = (day: string, clock: string) => {
    const stay = { day, timeslot: "12:00 - 16:00" };
    const { listed, chosen } = getPoliciesOnSale({
      policies,
      lapsed: policies.filter((each) => isTooLateToCancel(each, stay, clock)),
      listing: getPolicyListing(policies, "FR", false),
      isFlagOn: false,
      chosenUuid: "flexible",
    });
    const read = ({ uuid, cancellationPolicy }: RatePlanPolicyDTO) =>
      `${uuid} ${cancellationPolicy.type.split("-")[0]}`;
    return `${listed.map(read).join(", ")} / ${read(chosen!)}`;
  };
  expect({
    "today at 9:00": sell("2026-06-16", "2026-06-16T09:00"),
    "today at 14:50": sell("2026-06-16", "2026-06-16T14:50"),
    "tomorrow at 9:00": sell("2026-06-17", "2026-06-16T09:00"),
    "tomorrow at 14:50": sell("2026-06-17", "2026-06-16T14:50"),
  }).toEqual({
    "today at 9:00": onceOver,
    "today at 14:50": onceOver,
    "tomorrow at 9:00": whileFree,
    "tomorrow at 14:50": onceOver,
  });
});

test("of two policies that cancel alike, each can be chosen", () => {
  const both = [policy({ uuid: "now" }), policy({ uuid: "there", pays: HOTEL })];
  expect(getChosenPolicy(both, both, "there")?.paymentType).toBe(HOTEL);
});

const PLAIN = { showPricesWithoutBookingFees: false, isPricesIncludeAllTaxesUs: false };
const WITHOUT_FEES = { ...PLAIN, showPricesWithoutBookingFees: true };
const ALL_TAXES = { ...PLAIN, isPricesIncludeAllTaxesUs: true };
const NEITHER = { ...WITHOUT_FEES, isPricesIncludeAllTaxesUs: true };
const amount = (price: { amount: number } | undefined) => price && price.amount / 100;

test.each([
  ["later", later, PLAIN, 110, undefined, 150],
  ["later, without fees", later, WITHOUT_FEES, 100, undefined, 150],
  ["prepaid", prepaid, PLAIN, 98, 110, 150],
  ["prepaid, without fees", prepaid, WITHOUT_FEES, 88, 100, 150],
  ["prepaid, with all taxes", prepaid, ALL_TAXES, 108, 120, 165],
  ["prepaid, with all taxes and so with the fees", prepaid, NEITHER, 108, 120, 165],
  ["nothing", undefined, PLAIN, undefined, undefined, undefined],
])("the price of %s", (_, chosen, display, price, before, night) => {
  const shown = getPolicyPrice(chosen, display);
  expect([shown?.price, shown?.priceBeforeReduction, shown?.comparativePrice].map(amount)).toEqual([
    price,
    before,
    night,
  ]);
});

test.each([
  [19.6, 20],
  [0.4, undefined],
  [-25, undefined],
  [0, undefined],
])("a discount of %s %% reads %s", (discount, shown) => {
  expect(getPolicyPrice(policy({ discount }), PLAIN)?.discountPercentage).toBe(shown);
});

const offerWith = ({ fees = 10, prepayment = "partial", isOnRequest = false }) =>
  ({
    pricingInformation: { maximumBookingFees: euros(fees) },
    reassurances: { prepaymentType: prepayment, isOnRequest },
  }) as Parameters<typeof getFeeLines>[0] & Parameters<typeof getReassuranceLines>[0];

const payNow = policy({ cancels: FLEX, fees: "zelmor" });
const payAllNow = policy({ cancels: NONE, fees: "zelmor" });
const cardHeld = policy({ pays: GUARANTEE, fees: "zelmor" });
const cardCharged = policy({ pays: GUARANTEE, fees: "hotel" });
const dueThere = policy({ pays: HOTEL, fees: "hotel" });
const split = policy({ pays: HOTEL, fees: "zelmor", reduction: 5 });

interface Terms {
  fees?: number;
  prepayment?: string;
}
type Amount = number | null | undefined;

/** Fees of 10, unless said otherwise; `undefined`: no line, `null`: a line without an amount. */
test.each<[string, RatePlanPolicyDTO, Terms, typeof PLAIN, Amount, Amount, Amount]>([
  ["the fees now, the rest there", split, {}, PLAIN, 95, 10, undefined],
  ["the whole price there, the fees beside it", split, {}, WITHOUT_FEES, 95, 10, undefined],
  ["the whole price prepaid", split, { prepayment: "full" }, PLAIN, 105, 10, undefined],
  ["fees that amount to nothing", split, { fees: 0 }, PLAIN, 105, undefined, undefined],
  ["prices with all taxes", split, {}, ALL_TAXES, null, 10, undefined],
  ["fees that a cancellation doesn't bring back", payNow, {}, PLAIN, undefined, undefined, 10],
  ["fees that the hotel collects", dueThere, {}, PLAIN, undefined, undefined, undefined],
  ["the same on top of the price", dueThere, {}, WITHOUT_FEES, 110, undefined, undefined],
  ["a price there that has no fees", later, {}, WITHOUT_FEES, undefined, undefined, undefined],
  ["fees in a price that is paid online", payAllNow, {}, PLAIN, undefined, undefined, undefined],
  ["fees on top of a price that is paid online", payAllNow, {}, WITHOUT_FEES, undefined, 10, undefined],
  ["the same for the hotel", policy({ fees: "hotel" }), {}, WITHOUT_FEES, undefined, 10, undefined],
  ["the same where nobody collects fees", policy(), {}, WITHOUT_FEES, undefined, undefined, undefined],
  ["the same from a card", cardCharged, {}, WITHOUT_FEES, undefined, 10, undefined],
  [
    "fees in a price that the hotel takes from a card",
    cardCharged,
    {},
    PLAIN,
    undefined,
    undefined,
    undefined,
  ],
  ["fees in a price with all taxes", payAllNow, {}, NEITHER, undefined, undefined, undefined],
  ["fees beside a card held as a guarantee", cardHeld, {}, PLAIN, 100, 10, undefined],
])("fee lines for %s", (_, chosen, terms, display, there, now, lost) => {
  const lines = getFeeLines(offerWith(terms), chosen, display);
  expect({
    there: lines.atTheHotel && (amount(lines.atTheHotel.price) ?? null),
    now: amount(lines.paidOnline),
    lost: amount(lines.nonRefundable),
  }).toEqual({ there, now, lost });
});

test.each<[Row, number, (keyof typeof ALL_REASSURANCES)[]]>([
  [{ pays: HOTEL }, 0, ["noPrepayment", "freeCancelation"]],
  [{ pays: HOTEL, fees: "zelmor" }, 10, ["partialRefund"]],
  [{ pays: HOTEL, fees: "zelmor" }, 0, ["freeCancelation"]],
  [{ pays: HOTEL, cancels: FLEX }, 0, ["noPrepayment", "semiFlexCancelation"]],
  [{ pays: HOTEL, cancels: FLEX, fees: "zelmor" }, 10, ["semiFlexCancelation"]],
  [{ pays: HOTEL, cancels: NONE }, 0, ["noPrepayment", "nonRefundable"]],
  [{ pays: HOTEL, cancels: NONE, fees: "zelmor" }, 10, ["nonRefundable"]],
  [{}, 0, ["freeCancelation", "payOnline"]],
  [{ cancels: FLEX }, 0, ["semiFlexCancelation", "payOnline"]],
  [{ cancels: "of-tomorrow" as CancellationType }, 0, ["payOnline"]],
  [{ pays: GUARANTEE, fees: "hotel" }, 0, ["noPrepayment", "freeCancelation"]],
  [{ pays: GUARANTEE, fees: "zelmor" }, 10, ["partialRefund"]],
  [{ pays: GUARANTEE, fees: "hotel" }, 10, ["freeCancelation", "payOnline"]],
])("%j with fees of %s", (terms, fees, keys) => {
  const shown = (isOnRequest: boolean) =>
    getReassuranceLines(offerWith({ fees, isOnRequest }), policy(terms)).map(({ title }) => title);
  const titles = keys.map((key) => ALL_REASSURANCES[key].title);
  expect(shown(false)).toEqual(titles);
  expect(shown(true)).toEqual([...titles, ALL_REASSURANCES.onRequest.title]);
});

test("an offer that is paid online and cancelled free of charge names the fees that stay with the brand", () => {
  const [free] = getReassuranceLines(offerWith({}), policy({ fees: "zelmor" }));
  expect(free!.keptPart).toBe("tunnel.summary.notice.except.booking.fees");
  expect(getReassuranceLines(offerWith({}), policy())[0]!.keptPart).toBeUndefined();
});

test("a flexible offer names its hours, and the fees that stay with the brand", () => {
  const flexibleLine = (chosen: RatePlanPolicyDTO, fees = 10) => {
    const lines = getReassuranceLines(offerWith({ fees }), chosen);
    return lines.find(({ title }) => title === ALL_REASSURANCES.semiFlexCancelation.title);
  };
  expect(flexibleLine(payNow)).toMatchObject({
    values: { duration: 24 },
    keptPart: "tunnel.summary.notice.except.booking.fees",
  });
  expect(flexibleLine({ ...payNow, paymentType: HOTEL })?.keptPart).toMatch("without.prepayment");
  expect(flexibleLine(payNow, 0)).toMatchObject({ keptPart: undefined });
  expect(flexibleLine(flexible)).toMatchObject({ keptPart: undefined });
  const cancellationPolicy = { ...payNow.cancellationPolicy, cancellationLimit: null };
  expect(flexibleLine({ ...payNow, cancellationPolicy })).toBeUndefined();
});

test("an offer that is dearer than the night has no discount", () => {
  const dear = { ...policy({ discount: 25 }), comparativePrice: euros(90) };
  expect(getPolicyPrice(dear, PLAIN)).toMatchObject({
    comparativePrice: undefined,
    discountPercentage: undefined,
  });
});

const MORNING = "09:00 - 15:00";

test.each([
  ["a minute before", 24, MORNING, "2026-06-15T08:59", false],
  ["then", 24, MORNING, "2026-06-15T09:00", true],
  ["on the day itself", 24, MORNING, "2026-06-16T07:00", true],
  ["without a limit", null, MORNING, "2026-06-16T20:00", false],
  ["with hours that can't be read, on the day before", 24, "morning", "2026-06-15T12:00", false],
  ["with hours that can't be read, on the day itself", 24, "morning", "2026-06-16T12:00", true],
  ["in a zone that the device doesn't know", 24, MORNING, undefined, false],
])("too late for a free cancellation, %s", (_, hours, timeslot, clock, expected) => {
  const cancellationPolicy = { ...flexible.cancellationPolicy, cancellationLimit: hours };
  expect(isTooLateToCancel({ cancellationPolicy }, { day: "2026-06-16", timeslot }, clock)).toBe(expected);
});

test("a guarantee by card counts as paying online; what is paid online isn't called payment at the hotel", () => {
  expect(getPaymentAuthorization({ policies: [policy({ pays: GUARANTEE })] })).toMatchObject({
    canOnlyPayOnline: true,
    canOnlyPayAtTheHotel: false,
    canPayAtTheHotelOrOnline: false,
  });
  for (const online of ["online", GUARANTEE] as const) {
    expect(getTitleByCancellationPolicy(FREE, online)).toBe("hotel.offerCard.reassurance.freeCancellation");
  }
  expect(getTitleByCancellationPolicy(FREE, HOTEL)).toBe("hotel.paymentMethodChoice.PayAtTheHotel");
});
