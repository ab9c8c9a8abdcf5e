import { getFailureText } from "../failureText";
import { storeCard } from "./storeCard";

const CARD = { kind: "stored", pciToken: "tok", cardType: null } as const;

const refuse = (data: object) => async () => {
  throw Object.assign(new Error(), { isAxiosError: true, response: { status: 409, data } });
};

test.each([
  ["sold out meanwhile", { errors: [{ code: "16002" }], message: "Sold out." }, /no longer available/],
  [
    "refused with a text",
    { message: "errors.tunnel.payment_issue" },
    /^A problem occurred with your payment/,
  ],
  [
    "refused without one",
    { errors: [{ code: "16003" }], message: "No." },
    /^An error occurred while processing/,
  ],
])("a stay whose card can't be stored, %s", async (_, data, text) => {
  const failure: unknown = await storeCard(refuse(data), "b", CARD, { finish: (send) => send() }).catch(
    (error: unknown) => error,
  );
  expect(getFailureText(failure)).toMatch(text);
});
