/** The browser in which the journeys run. */
import { accessSync, constants, existsSync, readFileSync } from "node:fs";
import path from "node:path";

import { chromium } from "playwright-core";

import { run, StepFailed } from "./steps.mjs";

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

const BY_HAND = `install Chromium or Chrome yourself, or name its file in the setting ZELMOR_BROWSER`;

/** The one that is named, one on the path, or playwright's own. */
export function findBrowser() {
  const found = lookForBrowser();
  if (!found) throw new StepFailed(`The journeys need a browser. "npm test" brings one; or ${BY_HAND}.`);
  return found;
}

function lookForBrowser() {
  const named = process.env.ZELMOR_BROWSER;
  if (named && !isExecutable(named)) throw new StepFailed(`ZELMOR_BROWSER names no program: ${named}`);
  if (named) return named;
  const folders = (process.env.PATH ?? "").split(path.delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [...onPath, ...MAC_APPS, chromium.executablePath()].find(isExecutable);
}

function isExecutable(file) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Installs a browser where there is none, and makes sure that it starts: a fault should not show only after minutes. */
export async function bringBrowser() {
  if (!lookForBrowser()) await installBrowser();
  try {
    await (await chromium.launch({ executablePath: findBrowser() })).close();
  } catch (error) {
    throw new StepFailed(
      `${error.message}\nThe journeys' browser doesn't start. If libraries are missing: sudo npx playwright-core install-deps chromium`,
    );
  }
}

async function installBrowser() {
  console.log("Installing Chromium for the journeys …");
  const isRoot = process.getuid?.() === 0;
  try {
    if (isRoot && isDebian()) {
      // It brings the libraries too, and needs no other host than the system's own.
      await run("apt-get", ["update"]);
      await run("apt-get", ["install", "-y", "--no-install-recommends", "chromium", "fonts-dejavu-core"]);
    } else {
      const libraries = isRoot ? ["--with-deps"] : [];
      await run("npx", ["playwright-core", "install", "--no-shell", ...libraries, "chromium"]);
    }
  } catch (error) {
    throw new StepFailed(`${error.message}\nNo browser could be installed: ${BY_HAND}.`);
  }
}

function isDebian() {
  const file = "/etc/os-release";
  return existsSync(file) && /^ID="?debian"?$/m.test(readFileSync(file, "utf8"));
}
