import { getArrivalSteps, type Arrival } from "./arrivalSteps";

const FOR_GUEST = ["reloadBookings", "endCountdown", "rememberBooker"];

test.each<[string, Partial<Arrival>, string[]]>([
  [
    "a new booking",
    {},
    [...FOR_GUEST, "tellGoal", "endResumeList", "askForReview", "tellPurchase", "tellView"],
  ],
  ["opened again", { isTold: true }, [...FOR_GUEST, "endResumeList", "askForReview", "tellView"]],
  [
    "one whose guest has left",
    { occasion: "guest" },
    [...FOR_GUEST, "tellGoal", "endResumeList", "tellPurchase"],
  ],
  ["one that could never be shown", { occasion: "services" }, ["tellGoal", "tellPurchase"]],
  ["a change of date", { isChangeOfDate: true }, [...FOR_GUEST, "tellGoal", "endResumeList", "tellView"]],
  [
    "a change of date, opened again",
    { isChangeOfDate: true, isTold: true },
    [...FOR_GUEST, "endResumeList", "tellView"],
  ],
])("%s", (_, arrival, steps) => {
  expect(getArrivalSteps({ occasion: "page", isChangeOfDate: false, isTold: false, ...arrival })).toEqual(
    steps,
  );
});
