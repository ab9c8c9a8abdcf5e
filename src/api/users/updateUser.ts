import { basicAuthorization, path, send, type RequestDescriptor } from "../operation";
import type { UpdateUserOutput } from "../schemas/users";

export interface ProfileChanges {
  firstName?: string;
  lastName?: string;
  /** E.164 */
  phoneNumber?: string;
  oldPassword?: string;
  newPassword?: string;
}

interface Input {
  id: number;
  apiToken: string;
  data: ProfileChanges;
}

export const updateUserRequest = ({ id, apiToken, data }: Input): RequestDescriptor => ({
  method: "put",
  url: path`/users/${id}`,
  headers: basicAuthorization(apiToken),
  data,
});

export const updateUser = (input: Input) => send<UpdateUserOutput>(updateUserRequest(input));
