import { showOwnDialog } from "./ownDialog";
import type { SystemAlert } from "./types";

export type { SystemAlertButton, SystemAlertContent } from "./types";

/** Browsers have no alert with buttons of one's own. */
export const systemAlert: SystemAlert = { show: showOwnDialog };
