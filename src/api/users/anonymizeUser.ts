import { basicAuthorization, mergePatch, path, send, type RequestDescriptor } from "../operation";

interface Input {
  id: number;
  apiToken: string;
}

export const anonymizeUserRequest = ({ id, apiToken }: Input): RequestDescriptor => ({
  method: "patch",
  url: path`/users/${id}/anonymized`,
  headers: { ...basicAuthorization(apiToken), ...mergePatch },
  data: { toBeAnonymized: true },
});

/** Deletes an account. A non-empty answer confirms it. */
export const anonymizeUser = (input: Input) => send<unknown>(anonymizeUserRequest(input));
