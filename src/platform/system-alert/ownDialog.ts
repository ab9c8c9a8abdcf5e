import type { SystemAlertContent } from "./types";

type ShowDialog = (content: SystemAlertContent) => void;

let show: ShowDialog = () => {
  throw new Error("Nothing draws the app's own dialogs yet");
};

/** The drawing side names itself, since this layer knows none of it. */
export function drawOwnDialogsWith(showDialog: ShowDialog): void {
  show = showDialog;
}

/** Stands in where the system has no alert, or one with too few buttons. */
export const showOwnDialog: ShowDialog = (content) => show(content);
