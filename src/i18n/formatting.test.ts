import { toCapitals } from "./capitals";
import { distanceFormat } from "./distance";
import { createFormatter } from "./formatter";
import { readableText, removeBoldTags, stripHtmlTags } from "./html";
import { setCurrentFormatter } from "./intl";
import { enMessages } from "./messages/en";
import { formatAmountWithCurrency, getDifferencePrice, getPrice, getPriceAsNumber } from "./money";
import { formatReviewFromRating } from "./reviewRating";
import { formatedTime, parsedTimeslot } from "./times";

const price = (amount: number, currency = "EUR", subunitDivisor = 100) => ({
  amount,
  currency,
  subunitDivisor,
});
const writeIn = (locale: string) => setCurrentFormatter(createFormatter(locale, enMessages));

describe("prices", () => {
  test.each([
    ["en-GB", price(4500), false, "€45"],
    ["en-GB", price(4550), false, "€45.50"],
    ["en-GB", price(4550), true, "€46"],
    ["en-GB", price(-4550), true, "-€46"],
    ["en-GB", price(995, "USD"), false, "US$9.95"],
    ["fr", price(123450), false, "1 234,50 €"],
    ["en-GB", price(12000, "JPY", 1), false, "JP¥12,000"],
    ["en-GB", price(12345, "BHD", 1000), false, "BHD 12.35"],
    ["en-GB", price(100, "XAG"), false, "XAG 1"],
    ["en-GB", price(4550, "EURO"), false, "45.50 EURO"],
    ["en-GB", price(4500, ""), false, "45"],
    ["en-GB", undefined, false, ""],
  ])("in %s: %j, rounded %s", (locale, record, rounded, expected) => {
    writeIn(locale);
    expect(getPrice(record, rounded).replace(/[\u00a0\u202f]/g, " ")).toBe(expected);
  });

  test("differences, numbers and plain amounts", () => {
    writeIn("en-GB");
    expect(getDifferencePrice(price(820), price(20))).toBe("€8");
    expect(getDifferencePrice(price(1000), price(1750))).toBe("-€7.50");
    expect(getDifferencePrice(price(1000), price(10, "EUR", 1))).toBeUndefined();
    expect(getDifferencePrice(price(1000), null)).toBe("");
    expect([getPriceAsNumber(price(4555)), getPriceAsNumber(null)]).toEqual([45.55, undefined]);
    expect(formatAmountWithCurrency(45, "GBP", 100)).toBe("£45.00");
    expect(formatAmountWithCurrency(4000, "KRW", 1)).toBe("₩4,000");
  });
});

test.each([
  [0, 30, "12:30am", "12am", "0h30", "0:30"],
  [9, 5, "9:05am", "9am", "9h05", "9:05"],
  [12, 0, "12:00pm", "12pm", "12h00", "12:00"],
  [14, 0, "2:00pm", "2pm", "14h00", "14:00"],
])("the time %i:%i", (hour, minute, english, englishHour, french, chinese) => {
  const date = parsedTimeslot({ start: { hour, minute }, end: { hour, minute } })!.start;
  expect([formatedTime(date, "en"), formatedTime(date, "en", true)]).toEqual([english, englishHour]);
  expect([formatedTime(date, "fr"), formatedTime(date, "zh-HK")]).toEqual([french, chinese]);
  expect(formatedTime(date, "zh-SG", true)).toBe(`${hour}h`);
});

test.each([
  ["<p>One</p><p>Two</p>", "One\n Two\n "],
  ["A<br>B<br  />C\r\nD", "A\nB\nC D"],
  ["<p>One\r\ntwo</p>\r\n<p>\nThree<br />\nfour</p>", "One two\n Three\nfour\n "],
  [
    "<style>p { color: red }</style><P class='x'>Caf&eacute; &amp; &#128032; &#x27;bar&#39;</P>",
    "Café & 🐠 'bar'",
  ],
  ["&lt;b&gt;", "<b>"],
  [
    "<div><h3>Wellness</h3>We have:<ul>\n <li>Pool</li>\n <li><p>Spa access</p></li>\n</ul></div><p>Welcome</p>",
    "Wellness\nWe have:\nPool\nSpa access\nWelcome\n ",
  ],
  ['<style media="all">p > a {}</style><script>alert("<p>")</script>Pool', "Pool"],
  ["Children < 12 years <i>free</i>", "Children < 12 years free"],
  [null, ""],
])("the plain text of %j", (html, expected) => {
  expect(stripHtmlTags(html)).toBe(expected);
});

test.each([
  ["<p>One</p><p> Two<br/></p><p>&nbsp;</p>", "One\nTwo"],
  ["One<BR>Two<br class='x' />Three", "One\nTwo\nThree"],
  ["<P>One</P><P ALIGN=left>Two<p>Three", "One\nTwo\nThree"],
  ["One<br><p>Two</p><!-- x --><p>Three</p>&nbsp;<p>Four", "One\nTwo\nThree\nFour"],
  ["One<br/><br/><p>Two</p>", "One\n\nTwo"],
  ["<ul><li><p>One</p></li><li><p>Two</p></li></ul>", "One\nTwo"],
  [
    "Hours:<table><tbody><tr><td>Mon</td><td>9–12</td></tr><tr><td>Tue</td></tr></tbody></table>After",
    "Hours:\nMon 9–12\nTue\nAfter",
  ],
])("for reading, %s has its lines", (html, expected) => {
  expect(readableText(html)).toBe(expected);
});

test("matched letters lose their bold tags", () => {
  expect([removeBoldTags("<b>Par</b>is <i>"), removeBoldTags("")]).toEqual(["Paris <i>", undefined]);
});

test.each([
  [4.1, "hotel.reviews.rating.excellent"],
  [4, "hotel.reviews.rating.good"],
  [3, "hotel.reviews.global.rating.mediocre"],
  [2, "hotel.reviews.rating.terrible"],
  [1, "hotel.reviews.rating.terrible"],
  [0.5, ""],
  [Number.NaN, ""],
])("a rating of %s is called %j", (rating, expected) => {
  expect(formatReviewFromRating(rating)).toBe(expected);
});

test.each([
  [850.4, "FR", "850 m"],
  [999.6, "FR", "1000 m"],
  [1049, "FR", "1 km"],
  [1050, undefined, "1.1 km"],
  [1000, "US", "0.62 mi"],
])("%d metres in %s", (metres, country, expected) => {
  expect(distanceFormat(metres, country)).toBe(expected);
});

test.each([
  ["tr", "İPTAL ET"],
  ["de", "IPTAL ET"],
])("the capitals of %s", (locale, expected) => {
  expect(toCapitals("iptal et", locale)).toBe(expected);
});
