import { AxiosError } from "axios";

import { getOrderRefusal } from "./orderRefusal";

const detail = "error.booking.unavailableRoom";
const detailText = "Sorry, the offer Suite is unavailable at this date.";
const general = "An error has occurred";

function refusal(data?: { detail?: string; code?: string }) {
  const error = new AxiosError("Refused");
  const errors = data?.code ? [{ code: data.code }] : [];
  if (data) error.response = { status: 409, data: { detail: data.detail, errors } } as never;
  return error;
}

test.each([
  [{ detail }, { detailText }],
  [{ code: "13008", detail }, { detailText }],
  [
    { code: "13004", detail: "error.booking.too_much_booking_on_single_date" },
    { detailText: expect.stringContaining("maximum number of reservations") },
  ],
  [{ code: "13008" }, { detailText: general }],
  [
    { code: "13004" },
    { codeText: "A reservation is not possible for this date. Please choose another date." },
  ],
  [
    { code: "19999", detail },
    { codeText: "An error has occurred.", detailText },
  ],
  [{}, { detailText: general }],
  [undefined, { detailText: "Unable to connect to the Internet. Check your connection and try again" }],
])("a refusal with %j", (data, told) => {
  expect(getOrderRefusal(refusal(data), "Suite")).toEqual(told);
});
