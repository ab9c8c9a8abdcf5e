import { browserStorage } from "../browserStorage";
import { journal } from "../journal";
import type { LiveActivity } from "./types";

/** As on a phone, the activity stays when the page is loaded anew. */
const SHOWN_KEY = "liveActivity";

const tell = (name: string, payload?: unknown) => journal.write({ service: "live-activity", name, payload });

/** An activity that only the journal sees. */
export const liveActivity: LiveActivity = {
  async show(activity, photoUrl) {
    tell(browserStorage.getItem(SHOWN_KEY) ? "update" : "start", { ...activity, photoUrl });
    browserStorage.setItem(SHOWN_KEY, "true");
    return true;
  },
  async end() {
    if (!browserStorage.getItem(SHOWN_KEY)) return;
    browserStorage.removeItem(SHOWN_KEY);
    tell("end");
  },
};
