import { getArrivalSteps } from "./arrivalSteps";

const EVERY_TIME = ["rememberBooker", "endResumeList", "askForReview", "tellView"];

test.each([
  [
    "a new booking",
    {},
    ["rememberBooker", "tellGoal", "endResumeList", "askForReview", "tellPurchase", "tellView"],
  ],
  ["opened again", { isTold: true }, EVERY_TIME],
  ["one that could never be shown", { isUnseen: true }, ["tellGoal", "tellPurchase"]],
  ["a change of date", { isChangeOfDate: true }, ["rememberBooker", "tellGoal", "endResumeList", "tellView"]],
  [
    "a change of date, opened again",
    { isChangeOfDate: true, isTold: true },
    ["rememberBooker", "endResumeList", "tellView"],
  ],
])("%s", (_, arrival, steps) => {
  expect(getArrivalSteps({ isChangeOfDate: false, isTold: false, ...arrival })).toEqual(steps);
});
