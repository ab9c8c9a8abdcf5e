import { basicAuthorization, send, TIME_LIMIT, type RequestDescriptor } from "../operation";

interface Input {
  apiToken: string;
}

export const logoutUserRequest = ({ apiToken }: Input): RequestDescriptor => ({
  method: "get",
  url: "/users/logout",
  headers: basicAuthorization(apiToken),
  timeout: TIME_LIMIT,
});

export const logoutUser = (input: Input) => send<unknown>(logoutUserRequest(input));
