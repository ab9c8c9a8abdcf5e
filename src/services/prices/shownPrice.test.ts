import { resolveAbTestPricing } from "./allTaxes";
import { getMarkerPrice, getShownPrice } from "./shownPrice";

const euros = (amount: number) => ({ amount: amount * 100, subunitDivisor: 100, currency: "EUR" });
const plain = { minimumOfferPrice: euros(80), minimumOfferPriceWithoutBookingFees: euros(70) };
const allTaxes = { minimumOfferPrice: euros(95), minimumOfferPriceWithoutBookingFees: euros(90) };

test.each([
  ["the plain price", {}, false, 80],
  ["the price without fees where the hotel asks for it", { showPricesWithoutBookingFees: true }, false, 70],
  ["the price with all taxes before that one", { showPricesWithoutBookingFees: true }, true, 95],
  ["the plain price where the one with all taxes is missing", { pricingInformationB: undefined }, true, 80],
  ["no price", { pricingInformation: undefined }, false, undefined],
  [
    "the plain price where the one without fees is missing",
    { pricingInformation: { minimumOfferPrice: euros(80) }, showPricesWithoutBookingFees: true },
    false,
    80,
  ],
])("a hotel shows %s", (_, fields, areAllTaxesWanted, amount) => {
  const hotel: Parameters<typeof getShownPrice>[0] = {
    pricingInformation: plain,
    pricingInformationB: allTaxes,
    ...fields,
  };
  expect(getShownPrice(hotel, areAllTaxesWanted)?.price).toEqual(amount && euros(amount));
  if (!hotel.pricingInformation) return;
  const marker = {
    minimumPrice: hotel.pricingInformation.minimumOfferPrice,
    minimumPriceWithoutBookingFees: hotel.pricingInformation.minimumOfferPriceWithoutBookingFees!,
    pricesB: hotel.pricingInformationB && {
      minimumPrice: allTaxes.minimumOfferPrice,
      minimumPriceWithoutBookingFees: allTaxes.minimumOfferPriceWithoutBookingFees,
    },
    showPricesWithoutBookingFees: Boolean(hotel.showPricesWithoutBookingFees),
  };
  expect(getMarkerPrice(marker, areAllTaxesWanted)).toEqual(amount && euros(amount));
});

test.each([
  [100, euros(100), 20],
  [80, undefined, undefined],
  [74, undefined, undefined],
])(
  "beside a night of %s a price of 80 shows what it saves, if anything",
  (night, comparativePrice, discount) => {
    const pricingInformation = { ...plain, comparativePrice: euros(night), discountPercentage: 20 };
    expect(getShownPrice({ pricingInformation }, false)).toMatchObject({
      comparativePrice,
      discountPercentage: discount,
    });
  },
);

test("the twin with all taxes is shown only where the test is on and the twin exists", () => {
  const shown = (b: string | null | undefined, isEnabled: boolean) => resolveAbTestPricing("a", b, isEnabled);
  expect(shown("b", true)).toEqual({ pricing: "b", showPricesWithAllTaxes: true });
  for (const other of [shown("b", false), shown(null, true), shown(undefined, true)]) {
    expect(other).toEqual({ pricing: "a", showPricesWithAllTaxes: false });
  }
});
