/** What the project's commands share. Plain Node.js: on a fresh clone nothing else is there yet. */
import { spawn } from "node:child_process";
import { createHash } from "node:crypto";
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from "node:fs";
import os from "node:os";
import path from "node:path";
import { fileURLToPath } from "node:url";

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));

/** The browser app, as `npm start` and the journeys use it. */
export const BROWSER_APP = path.join(root, "dist", "browser");

/** Expo's own look-ups and notices stay out of these commands. */
const env = { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", CI: "1" };

export class StepFailed extends Error {}

/** Runs a command; its output is shown only if it fails. */
export function run(command, args, { cwd = root, extraEnv = {} } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...env, ...extraEnv },
      stdio: ["ignore", "pipe", "pipe"],
      shell: process.platform === "win32",
    });
    const output = [];
    child.stdout.on("data", (data) => output.push(data));
    child.stderr.on("data", (data) => output.push(data));
    child.on("error", reject);
    child.on("close", (code) => {
      const text = Buffer.concat(output).toString();
      if (code === 0) resolve(text);
      else reject(new StepFailed(`${text}\n"${command} ${args.join(" ")}" failed.`));
    });
  });
}

const hash = (text) => createHash("sha256").update(text).digest("hex");

/** npm says it too, but only among the warnings that are hidden here. */
function checkNode() {
  const { engines } = JSON.parse(readFileSync(path.join(root, "package.json"), "utf8"));
  const { node } = process.versions;
  const fits = engines.node.split("||").some((range) => {
    const [, sign, least] = /(\^|>=)\s*([\d.]+)/.exec(range);
    const isNewEnough = node.localeCompare(least, "en", { numeric: true }) >= 0;
    return isNewEnough && (sign === ">=" || parseInt(node) === parseInt(least));
  });
  if (!fits) console.warn(`This is Node.js ${node}; React Native asks for ${engines.node}.`);
}

/** Installs the packages when there are none, or other versions than package-lock.json names. */
export async function installPackages() {
  checkNode();
  const wanted = lockedPackages("package-lock.json");
  // npm's own record of what it installed.
  const installed = lockedPackages(path.join("node_modules", ".package-lock.json"));
  const isMissing = ([name, { version, optional }]) =>
    name && !optional && installed[name]?.version !== version;
  if (!Object.entries(wanted).some(isMissing)) return;
  console.log("Installing packages (a minute or two, the first time) …");
  await run("npm", ["install", "--no-audit", "--no-fund", "--loglevel=error"]);
}

function lockedPackages(file) {
  const lock = path.join(root, file);
  return existsSync(lock) ? JSON.parse(readFileSync(lock, "utf8")).packages : {};
}

/** Builds the browser app unless the last build was made from the same files and settings. */
export async function buildBrowserApp() {
  const stampFile = `${BROWSER_APP}.stamp`;
  const stamp = hash(JSON.stringify([sourceFiles(), buildSettings()]));
  const isBuilt = existsSync(path.join(BROWSER_APP, "index.html"));
  if (isBuilt && existsSync(stampFile) && readFileSync(stampFile, "utf8") === stamp) return;
  console.log("Building the browser app …");
  const fresh = `${BROWSER_APP}.${process.pid}`;
  try {
    await run("npx", ["expo", "export", "--platform", "web", "--output-dir", path.relative(root, fresh)]);
    // Laid over the last build, whose scripts an open page may still ask for.
    cpSync(fresh, BROWSER_APP, { recursive: true });
    removeOldFiles(path.join(BROWSER_APP, "_expo"));
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
  writeFileSync(stampFile, stamp);
}

const A_DAY_MS = 86_400_000;

function removeOldFiles(folder) {
  for (const name of readdirSync(folder, { recursive: true })) {
    const file = path.join(folder, String(name));
    const state = statSync(file);
    if (state.isFile() && state.mtimeMs < Date.now() - A_DAY_MS) rmSync(file);
  }
}

function buildSettings() {
  return Object.entries(process.env)
    .filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
    .sort();
}

function sourceFiles() {
  const single = [
    "app.config.ts",
    "babel.config.js",
    "metro.config.js",
    "tsconfig.json",
    "package-lock.json",
    // Expo reads settings from them.
    ...readdirSync(root).filter((name) => name.startsWith(".env")),
  ];
  const folders = ["app", "src", "public"].flatMap((folder) =>
    existsSync(path.join(root, folder))
      ? readdirSync(path.join(root, folder), { recursive: true }).map((name) =>
          path.join(folder, String(name)),
        )
      : [],
  );
  return [...single, ...folders]
    .filter((name) => !/\.test\.tsx?$/.test(name) && existsSync(path.join(root, name)))
    .sort()
    .flatMap((name) => {
      const file = statSync(path.join(root, name));
      return file.isFile() ? [[name, hash(readFileSync(path.join(root, name)))]] : [];
    });
}

/** Builds the phones' script bundles, for as long as `work` needs them; `asScript` leaves them readable. */
export async function withPhoneBundles(work, { systems = ["android", "ios"], asScript = false } = {}) {
  const folder = mkdtempSync(path.join(os.tmpdir(), "zelmor-phones-"));
  try {
    const options = systems.flatMap((system) => ["--platform", system]);
    if (asScript) options.push("--no-bytecode");
    await run("npx", ["expo", "export", ...options, "--output-dir", folder]);
    const ending = asScript ? ".js" : ".hbc";
    const files = readdirSync(folder, { recursive: true }).filter((name) => name.endsWith(ending));
    return await work(
      files.map((name) => ({
        system: name.includes("ios") ? "iOS" : "Android",
        file: path.join(folder, name),
      })),
    );
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

/** Runs Android's script up to the splash's wait, without a phone: how many modules ran until then, and their size. */
export const startAndroid = () =>
  withPhoneBundles(
    async ([{ file }]) => {
      const output = await run("node", [path.join(root, "scripts", "phoneStart.mjs"), file]);
      return JSON.parse(/^\{"modules".*$/m.exec(output)[0]);
    },
    { systems: ["android"], asScript: true },
  );

/** Runs the body of a command: a failed step ends it with the step's own output and no stack. */
export async function command(body) {
  try {
    await body();
  } catch (error) {
    console.error(error instanceof StepFailed ? error.message : error);
    process.exitCode = 1;
  }
}

/** Starts anew when a file of the back end changes; one of the app must not end the guests' sessions. */
const WATCHING = [
  path.join(root, "node_modules", "tsx", "dist", "cli.mjs"),
  "watch",
  "--clear-screen=false",
  "--exclude=src/**",
];

/** Starts the local back end and stays until it ends; a stop (Ctrl+C) ends both. */
export function startBackEnd(args, { isWatching = false } = {}) {
  const runner = isWatching ? WATCHING : ["--import", "tsx"];
  const child = spawn(process.execPath, [...runner, "backend/main.ts", ...args], {
    cwd: root,
    env,
    stdio: ["ignore", "pipe", "inherit"],
  });
  for (const signal of ["SIGINT", "SIGTERM"]) process.once(signal, () => child.kill(signal));
  const ended = new Promise((resolve) => child.on("close", (code) => resolve(code ?? 0)));
  /** The first line that it prints is its address. */
  const address = new Promise((resolve, reject) => {
    child.stdout.once("data", (data) => resolve(String(data).trim().split("\n")[0]));
    ended.then(() => reject(new StepFailed("The local back end didn't start.")));
  });
  child.stdout.on("data", () => undefined);
  return { address, ended, stop: () => child.kill("SIGTERM") };
}
