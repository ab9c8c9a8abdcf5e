import { basicAuthorization, loadRecord, path, type RequestDescriptor } from "../operation";
import type { MeOutput } from "../schemas/users";

interface Input {
  id: number;
  apiToken: string;
}

export const meRequest = ({ id, apiToken }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/users/${id}`,
  headers: basicAuthorization(apiToken),
});

export const me = (input: Input) => loadRecord<MeOutput>(meRequest(input), ["customer"]);
