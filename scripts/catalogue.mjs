/** `npm run catalogue`: every component in every state, with live reload. */
import { liveReload } from "./liveReload.mjs";

await liveReload({ ZELMOR_ROUTER_ROOT: "dev/routes" });
