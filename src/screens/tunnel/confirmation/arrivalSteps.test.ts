import { getArrivalSteps } from "./arrivalSteps";

const EVERY_TIME = ["rememberBooker", "askForReview", "tellView"];

test.each([
  ["a new booking", {}, ["rememberBooker", "tellGoal", "askForReview", "tellPurchase", "tellView"]],
  ["opened again", { isTold: true }, EVERY_TIME],
  ["a change of date", { isChangeOfDate: true }, ["rememberBooker", "tellGoal", "tellView"]],
  ["a change of date, opened again", { isChangeOfDate: true, isTold: true }, ["rememberBooker", "tellView"]],
])("%s", (_, arrival, steps) => {
  expect(getArrivalSteps({ isChangeOfDate: false, isTold: false, ...arrival })).toEqual(steps);
});
