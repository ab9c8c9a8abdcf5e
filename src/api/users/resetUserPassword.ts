import { loadRecord, path, type RequestDescriptor } from "../operation";
import type { ResetUserPasswordOutput } from "../schemas/users";

interface Input {
  /** From the link in the reset e-mail. */
  key: string;
  data: { password: string };
}

export const resetUserPasswordRequest = ({ key, data }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/users/reset-password/${key}`,
  data,
});

export const resetUserPassword = (input: Input) =>
  loadRecord<ResetUserPasswordOutput>(resetUserPasswordRequest(input), ["email"]);
