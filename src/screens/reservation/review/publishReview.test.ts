import { getBooking } from "@/api/bookings/getBooking";
import { addReservationReview } from "@/api/reviews/addReservationReview";
import { addReservationReviewPromoterScore } from "@/api/reviews/addReservationReviewPromoterScore";
import { getReservationReview } from "@/api/reviews/getReservationReview";

import { publishReview, type PublishingProgress } from "./publishReview";
import type { ReviewValues } from "./reviewSchema";

jest.mock("@/api/bookings/getBooking");
jest.mock("@/api/reviews/addReservationReview");
jest.mock("@/api/reviews/addReservationReviewPromoterScore");
jest.mock("@/api/reviews/getReservationReview");

const lost = Object.assign(new Error("Network Error"), { isAxiosError: true });
const refused = Object.assign(new Error("Refused"), { isAxiosError: true, response: { status: 400 } });

const ids = { reviewUuid: "r1", bookingUuid: "b1" };
const ratings = {
  recommendationRating: 9,
  checkinRating: 5,
  staffRating: 5,
  roomCleanlinessRating: 4,
  hotelFacilitiesRating: 3,
  valueForMoneyRating: 4,
};
const values: ReviewValues = {
  ...ratings,
  guestFirstName: "Ana",
  guestLastName: "Ruiz",
  promoterRating: 10,
  guestComment: "",
  showsFirstName: true,
};

const sendReview = jest.mocked(addReservationReview);
const sendScore = jest.mocked(addReservationReviewPromoterScore);
let progress: PublishingProgress;

async function publish(changes: Partial<ReviewValues> = {}): Promise<unknown> {
  const end = publishReview(ids, { ...values, ...changes }, progress).then(
    () => "published",
    (error: unknown) => error,
  );
  await jest.runAllTimersAsync();
  return end;
}

/** What the server says when asked after a failure; without an argument it can't be reached either. */
function serverHolds({ review, score }: { review?: boolean; score?: boolean } = {}) {
  const answer = (isKnown: boolean, record: object) =>
    isKnown ? Promise.resolve(record) : Promise.reject(lost);
  jest
    .mocked(getBooking)
    .mockImplementation(() => answer(review !== undefined, { reviewUuid: review ? null : "r1" }) as never);
  jest
    .mocked(getReservationReview)
    .mockImplementation(() => answer(score !== undefined, { hasCustomerPromoterScore: score }) as never);
}

beforeEach(() => {
  jest.useFakeTimers();
  progress = { hasReview: false, mayHaveReview: false };
  sendReview.mockReset().mockResolvedValue({});
  sendScore.mockReset().mockResolvedValue({});
  serverHolds();
});

test("sends the answers, and no name or comment that the guest keeps back", async () => {
  expect(await publish()).toBe("published");
  expect(sendReview).toHaveBeenCalledWith({
    uuid: "r1",
    data: { ...ratings, guestFirstName: "Ana", guestLastName: "Ruiz", guestComment: undefined },
  });
  expect(sendScore).toHaveBeenCalledWith({ uuid: "r1", data: { score: 10 } });

  progress.hasReview = false;
  await publish({ showsFirstName: false, guestComment: "Lovely", promoterRating: 0 });
  expect(sendReview.mock.lastCall![0].data).toMatchObject({ guestFirstName: "", guestComment: "Lovely" });
  expect(sendScore).toHaveBeenCalledTimes(1);
});

test.each([
  ["lost, and the stay has its review", lost, { review: true }, "published"],
  ["lost, and the stay still waits for it", lost, { review: false }, lost],
  ["lost, and nobody can tell", lost, {}, lost],
  ["a refusal, although the stay has a review", refused, { review: true }, refused],
])("the answer to a review is %s", async (_, error, held, outcome) => {
  sendReview.mockRejectedValue(error);
  serverHolds(held);
  expect(await publish()).toBe(outcome);
});

test("after a lost answer, a refused repetition means that the server has the review", async () => {
  sendReview.mockRejectedValueOnce(lost).mockRejectedValueOnce(refused);
  expect(await publish()).toBe(lost);
  serverHolds({ review: true });
  expect(await publish()).toBe("published");
});

test("a refused score leaves the review published", async () => {
  sendScore.mockRejectedValue(refused);
  expect(await publish()).toBe("published");
});

test("a new attempt sends the missing score alone, unless only its answer was lost", async () => {
  sendScore.mockRejectedValue(lost);
  expect(await publish()).toBe(lost);
  serverHolds({ score: false });
  expect(await publish()).toBe(lost);
  serverHolds({ score: true });
  expect(await publish()).toBe("published");
  expect(sendReview).toHaveBeenCalledTimes(1);
});
