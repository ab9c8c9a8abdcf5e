/** `npm run catalogue`: every component in every state, with live reload. */
import { liveReload } from "./liveReload.mjs";

// The types stay those of the app's routes.
await liveReload({ ZELMOR_ROUTER_ROOT: "dev/routes", EXPO_NO_TYPESCRIPT_SETUP: "1" });
