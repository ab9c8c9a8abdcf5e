import { crashReporter } from "@/platform/crash-reporter";

import { captureAdyenError, isExpectedAdyenOutcome } from "./reports";

const CONTEXT = { bookingReference: "ZE1", paymentMethodType: "ideal" };
const BOOKING = { bookingReference: "ZE1", adyenPaymentMethod: "ideal" };
const exception = jest.spyOn(crashReporter, "captureException").mockReturnValue();
const breadcrumb = jest.spyOn(crashReporter, "addBreadcrumb").mockReturnValue();

afterEach(() => jest.clearAllMocks());

test("which codes are expected", () => {
  const codes = [
    "18000",
    "18001",
    "18002",
    "19001",
    "19002",
    "19009",
    "19010",
    "19050",
    "19099",
    "19100",
    undefined,
  ];
  expect(codes.filter(isExpectedAdyenOutcome)).toEqual([
    "18000",
    "18001",
    "19002",
    "19009",
    "19010",
    "19050",
    "19099",
  ]);
});

test("an expected refusal leaves a breadcrumb alone", () => {
  const data = { errors: [{ code: 18001, slug: "sold-out", message: "Sold out" }] };
  const error = Object.assign(new Error(), { isAxiosError: true, response: { status: 409, data } });
  captureAdyenError("onSubmit.onError", CONTEXT, error);
  expect(exception).not.toHaveBeenCalled();
  expect(breadcrumb.mock.calls[0]![0]).toMatchObject({
    message: "onSubmit.onError 18001 sold-out",
    data: { code: "18001", reason: "Sold out", ...BOOKING },
  });
});

test("the kit's own failure is reported by its code, a refusal by its reason", () => {
  captureAdyenError("onError", CONTEXT, { message: "Broken", errorCode: 5 });
  expect(exception).toHaveBeenLastCalledWith(
    expect.objectContaining({ name: "AdyenSdkError", message: "Broken" }),
    {
      tags: { adyenStep: "onError", ...BOOKING, adyenErrorCode: "5" },
      fingerprint: ["adyen-sdk", "5", "Broken"],
      extra: { adyenError: { message: "Broken", errorCode: "5" } },
    },
  );
  captureAdyenError("onSubmit.declinedStatus", CONTEXT, new Error("no"), {
    resultCode: "Refused",
    refusalReason: "Funds",
  });
  expect(exception.mock.calls[1]![1]!.tags).toMatchObject({
    adyenResultStatus: "Refused",
    adyenRefusalReason: "Funds",
  });
});
