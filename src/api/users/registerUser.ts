import { send, type RequestDescriptor } from "../operation";
import type { RegisterUserOutput } from "../schemas/users";
import { withoutSeparators } from "./phoneNumber";

interface Input {
  data: {
    email: string;
    password: string;
    phoneNumber: string;
    firstName: string;
    lastName: string;
    language: string;
    newsletterSubscription: boolean;
  };
}

export const registerUserRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/users",
  data: {
    email: data.email,
    password: data.password,
    confirmPassword: data.password,
    phoneNumber: withoutSeparators(data.phoneNumber),
    firstName: data.firstName,
    lastName: data.lastName,
    language: data.language,
    newsletterSubscription: data.newsletterSubscription,
  },
});

export const registerUser = (input: Input) => send<RegisterUserOutput>(registerUserRequest(input));
