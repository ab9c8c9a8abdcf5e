import type { Deeplink } from "@/stores/useDeeplinkStore";

/** Without a path a link does as the app's icon does: it opens the app where it is. */
export const isToAppItself = ({ path, page }: Pick<Deeplink, "path" | "page">): boolean =>
  path === "" && page === undefined;
