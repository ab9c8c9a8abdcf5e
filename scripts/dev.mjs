/** `npm run dev`: as `npm start`, with live reload. */
import { liveReload } from "./liveReload.mjs";

await liveReload();
