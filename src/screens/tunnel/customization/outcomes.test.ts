import { useModalStack } from "@/design-system/modals/modalStack";

import { PaymentRefusal } from "../payment/record/PaymentRefusal";
import { tellOutcome } from "./outcomes";

const SOLD_OUT = { isAxiosError: true, response: { status: 409, data: { errors: [{ code: "18001" }] } } };

test("a payment that its form has told of in an alert is told again in words", () => {
  const error = new PaymentRefusal();
  error.isToldElsewhere = true;
  error.answer = Object.assign(new Error(), SOLD_OUT);
  tellOutcome({ kind: "unsure", error }, () => undefined);
  expect(useModalStack.getState().entries.map(({ params }) => params.title)).toEqual([
    "This reservation is no longer available. Please modify the dates and try again.",
  ]);
});
