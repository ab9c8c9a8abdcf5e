import { loadRecord, type RequestDescriptor } from "../operation";
import type { RegisterAnonymousUserOutput } from "../schemas/users";
import { withoutSeparators } from "./phoneNumber";

interface Input {
  data: {
    email: string;
    phoneNumber: string;
    firstName: string;
    lastName: string;
    language: string;
  };
}

export const registerAnonymousUserRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/users/anonymous",
  data: {
    email: data.email,
    phoneNumber: withoutSeparators(data.phoneNumber),
    firstName: data.firstName,
    lastName: data.lastName,
    language: data.language,
  },
});

export const registerAnonymousUser = (input: Input) =>
  loadRecord<RegisterAnonymousUserOutput>(registerAnonymousUserRequest(input), ["accountId"]);
