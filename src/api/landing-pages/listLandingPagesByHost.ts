import { load, path, type RequestDescriptor } from "../operation";
import type { ListLandingPagesByHostOutput } from "../schemas/content";

interface Input {
  host: string;
  params: object;
}

export const listLandingPagesByHostRequest = ({ host, params }: Input): RequestDescriptor => ({
  method: "get",
  url: path`/landing-pages/${host}`,
  params,
});

export const listLandingPagesByHost = (input: Input) =>
  load<ListLandingPagesByHostOutput>(listLandingPagesByHostRequest(input));
