/**
 * `npm run bench`: what the screens cost that guests use most, as a table. Counts and sizes are exact; times depend on
 * the machine and on what else it does, and nothing fails over them. Arguments name parts. docs/performance.md says how
 * to read it.
 */
import { chromium } from "playwright-core";

import { PARTS } from "./benchParts.mjs";
import { findBrowser } from "./browser.mjs";
import { BROWSER_APP, buildBrowserApp, command, startBackEnd, StepFailed } from "./steps.mjs";

function print(rows) {
  const table = [["what", "measured", "aim"], ...rows];
  const widths = [0, 1, 2].map((column) => Math.max(...table.map((row) => row[column].length)));
  const line = (row) => `| ${row.map((text, column) => text.padEnd(widths[column])).join(" | ")} |`;
  const [head, ...body] = table.map(line);
  console.log([head, `| ${widths.map((width) => "-".repeat(width)).join(" | ")} |`, ...body].join("\n"));
}

await command(async () => {
  const names = process.argv.slice(2);
  const unknown = names.filter((name) => !(name in PARTS));
  if (unknown.length > 0) {
    throw new StepFailed(
      `No part is named ${unknown.join(", ")}. There are: ${Object.keys(PARTS).join(", ")}.`,
    );
  }
  await buildBrowserApp();
  const backEnd = startBackEnd(["--app", BROWSER_APP, "--port", "4890"]);
  const address = await backEnd.address;
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    // The map needs WebGL, which a machine without a graphics card draws in software.
    args: ["--use-angle=swiftshader", "--enable-unsafe-swiftshader", "--js-flags=--expose-gc"],
  });
  try {
    const rows = [];
    for (const [name, measure] of Object.entries(PARTS)) {
      if (names.length === 0 || names.includes(name)) rows.push(...(await measure({ browser, address })));
    }
    print(rows);
  } finally {
    await browser.close();
    backEnd.stop();
  }
});
