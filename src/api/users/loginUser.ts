import { send, type RequestDescriptor } from "../operation";
import type { LoginUserOutput } from "../schemas/users";

interface Input {
  /** `username` is the e-mail address. */
  data: { username: string; password: string };
}

export const loginUserRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/login",
  data,
});

export const loginUser = (input: Input) => send<LoginUserOutput>(loginUserRequest(input));
