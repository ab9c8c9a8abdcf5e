import { basicAuthorization, path, send, type RequestDescriptor } from "../operation";

interface Input {
  id: number;
  apiToken: string;
  data: { hasSubscribedToNewsletter: boolean };
}

export const updateUserNewsletterOptinRequest = ({ id, apiToken, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/users/${id}/newsletter-preference/update`,
  headers: basicAuthorization(apiToken),
  data,
});

export const updateUserNewsletterOptin = (input: Input) =>
  send<unknown>(updateUserNewsletterOptinRequest(input));
