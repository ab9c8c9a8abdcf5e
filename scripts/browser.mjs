/** Finds the browser in which the journeys run. */
import { accessSync, constants } from "node:fs";
import path from "node:path";

const NAMES = [
  "chromium",
  "chromium-browser",
  "google-chrome-stable",
  "google-chrome",
  "chrome",
  "chrome.exe",
];
const MAC_APPS = [
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
];

const HELP = `The journeys need Chromium or Chrome. Install one (on Debian: apt-get install chromium),
or name its file in the setting ZELMOR_BROWSER.`;

export function findBrowser() {
  const named = process.env.ZELMOR_BROWSER;
  const folders = (process.env.PATH ?? "").split(path.delimiter);
  const candidates = named
    ? [named]
    : [...NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name))), ...MAC_APPS];
  const found = candidates.find(isExecutable);
  if (!found) throw new Error(named ? `ZELMOR_BROWSER names no program: ${named}` : HELP);
  return found;
}

function isExecutable(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
