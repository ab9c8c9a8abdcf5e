import { getNextStep, getStepCards, Step } from "./steps";

const { HOTEL, AUTHENTICATION, CUSTOMIZATION, PAYMENT, SMS_VALIDATION, CONFIRMATION } = Step;
const sms = { hasSMSAuthentication: true };

test.each([
  [HOTEL, { isAuth: true }, CUSTOMIZATION],
  [HOTEL, {}, AUTHENTICATION],
  [AUTHENTICATION, sms, CUSTOMIZATION],
  [CUSTOMIZATION, { hasPayment: true, ...sms }, PAYMENT],
  [CUSTOMIZATION, sms, SMS_VALIDATION],
  [CUSTOMIZATION, {}, CONFIRMATION],
  [PAYMENT, sms, SMS_VALIDATION],
  [PAYMENT, {}, CONFIRMATION],
  [SMS_VALIDATION, sms, CONFIRMATION],
  [CONFIRMATION, { hasPayment: true }, CONFIRMATION],
])("after step %i with %j comes %i", (step, flags, next) => {
  expect(getNextStep(step, flags)).toBe(next);
});

const booking = (type: "none" | "adyen", customerVerificationRequested: boolean) => ({
  onlinePayment: { type, amount: null },
  customerVerificationRequested,
});

test.each([
  ["nothing more to do", booking("none", false), [AUTHENTICATION, CUSTOMIZATION]],
  ["a payment", booking("adyen", false), [AUTHENTICATION, CUSTOMIZATION, PAYMENT]],
  ["a code by SMS", booking("none", true), [AUTHENTICATION, CUSTOMIZATION, SMS_VALIDATION]],
  ["both", booking("adyen", true), [AUTHENTICATION, CUSTOMIZATION, PAYMENT, SMS_VALIDATION]],
])("a booking with %s has its cards, numbered in their order", (_, booked, steps) => {
  const cards = getStepCards(booked, CUSTOMIZATION);
  expect(cards.map(({ step }) => step)).toEqual(steps);
  expect(cards.map(({ number }) => number)).toEqual(steps.map((_step, index) => index + 1));
  expect(cards.filter(({ isCurrent }) => isCurrent).map(({ step }) => step)).toEqual([CUSTOMIZATION]);
});

test("only the personal wishes can be opened again, once they are done", () => {
  const open = getStepCards(booking("adyen", false), PAYMENT).filter(
    ({ isEditable, isCompleted, isDisabled }) => isEditable && isCompleted && !isDisabled,
  );
  expect(open.map(({ step }) => step)).toEqual([CUSTOMIZATION]);
});
