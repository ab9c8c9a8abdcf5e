import { send, type RequestDescriptor } from "../operation";

interface Input {
  data: { emailAddress: string };
}

export const askResetUserPasswordRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/users/password-reset",
  data,
});

export const askResetUserPassword = (input: Input) => send<unknown>(askResetUserPasswordRequest(input));
