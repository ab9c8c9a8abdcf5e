import {
  KameleoonUtils,
  RequestType,
  type IExternalRequester,
  type KameleoonResponseType,
  type SendRequestParametersType,
} from "@kameleoon/javascript-sdk";

import { consentNotice } from "../consent";

/**
 * The kit's own switch for the guest's consent stops nothing in a project that doesn't ask for it. What the kit would
 * tell of a guest who has refused ends here; it still knows it, so that the flags stay what they are.
 */
export class PhoneRequester implements IExternalRequester {
  async sendRequest({
    url,
    parameters,
    requestType,
  }: SendRequestParametersType<RequestType>): Promise<KameleoonResponseType> {
    return requestType === RequestType.Tracking && consentNotice.isRefused("kameleoon")
      ? KameleoonUtils.simulateSuccessRequest(requestType, null)
      : fetch(url, parameters);
  }
}
