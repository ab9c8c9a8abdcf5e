import { load, path, slugSegments, withQueryText, type RequestDescriptor } from "../operation";
import type { GetLandingPageOutput } from "../schemas/content";

interface Input {
  slug: string;
  host: string;
  previewMode?: boolean;
}

export const getLandingPageRequest = ({ slug, host, previewMode }: Input): RequestDescriptor => ({
  method: "get",
  url: withQueryText(
    path`/landing-pages/${slugSegments(slug)}/hosts/${host}`,
    previewMode ? "mode=preview" : undefined,
  ),
});

export const getLandingPage = (input: Input) => load<GetLandingPageOutput>(getLandingPageRequest(input));
