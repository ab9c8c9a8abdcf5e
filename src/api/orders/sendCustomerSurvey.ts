import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  orderUuid: string;
  /** Why the guest booked, or whether the guest may be contacted. */
  data: { segment: string; comment: string } | { isReachable: boolean };
}

export const sendCustomerSurveyRequest = ({ orderUuid, data }: Input): RequestDescriptor => ({
  method: "patch",
  url: path`/order/${orderUuid}/customer-survey`,
  data,
});

/** Nobody reads the answer. */
export const sendCustomerSurvey = (input: Input) => send<unknown>(sendCustomerSurveyRequest(input));
