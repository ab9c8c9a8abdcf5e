/** What the phones' web view tells of a page that is about to open. Android tells the address alone. */
export interface PageRequest {
  url: string;
  navigationType?: string;
  isTopFrame?: boolean;
  hasTargetFrame?: boolean;
}

/** Of web pages in frames Android doesn't even ask. */
export const isFrameInPage = ({ isTopFrame, hasTargetFrame }: PageRequest): boolean =>
  isTopFrame === false && hasTargetFrame !== false;

/** By a link, or as far as anybody can tell. */
export const isTapped = ({ navigationType = "click" }: PageRequest): boolean => navigationType === "click";
