import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

import ts from "typescript";

import { enMessages } from "./messages/en";

/**
 * Screens name messages in many ways: as a property, in a call, in a table, as a prefix that a value completes. So
 * every text in the code that begins like a message id counts as one.
 */
const ids = Object.keys(enMessages);
const families = new Set(ids.map((id) => id.split(".")[0]));
const BEGINS_LIKE_AN_ID = /^([a-zA-Z][\w-]*)\.[\w-]+(\.[\w-]+)*[. ]?$/;
const FILE_NAME = /\.(png|jpe?g|svg|json|html|tsx?)$/;

/** Texts that begin like a message id and are none. */
const OTHER_NAMES = new Set([
  // Offer types of two markets, whose names no screen shows.
  "common.zelmor.name.asia",
  "common.staycation.name.asia",
]);

function isKnown(text: string, isPrefix: boolean): boolean {
  const family = BEGINS_LIKE_AN_ID.exec(text)?.[1];
  if (!family || !families.has(family) || FILE_NAME.test(text) || OTHER_NAMES.has(text)) return true;
  return isPrefix || text.endsWith(".") ? ids.some((id) => id.startsWith(text)) : text in enMessages;
}

function unknownIdsIn(fileName: string, code: string): string[] {
  const unknown: string[] = [];
  const visit = (node: ts.Node): void => {
    const isPrefix = ts.isTemplateHead(node);
    if ((isPrefix || ts.isStringLiteralLike(node)) && !isKnown(node.text, isPrefix)) {
      unknown.push(`${fileName}: ${node.text}`);
    }
    ts.forEachChild(node, visit);
  };
  visit(ts.createSourceFile(fileName, code, ts.ScriptTarget.Latest, false));
  return unknown;
}

const root = join(__dirname, "../..");

function sourceFiles(): string[] {
  return ["app", "src"].flatMap((folder) =>
    readdirSync(join(root, folder), { recursive: true, encoding: "utf8" })
      .filter((name) => /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
      .map((name) => join(folder, name)),
  );
}

test("finds misspelt ids wherever they stand", () => {
  const code = `
    <DSText id="common.clsoe" />;
    const ROWS = [{ label: "hotel-amenity.spa" }, { label: "hotel-amenity.spaa" }];
    t(\`hotel.reviews.\${name}\`); t(\`hotel.reveiws.\${name}\`); t("hotel.welike.pool.title ");
    require("./home.png"); track("home_screen.open");`;
  expect(unknownIdsIn("Screen.tsx", code)).toEqual([
    "Screen.tsx: common.clsoe",
    "Screen.tsx: hotel-amenity.spaa",
    "Screen.tsx: hotel.reveiws.",
  ]);
});

test("knows every message id that the code names", () => {
  expect(sourceFiles().flatMap((name) => unknownIdsIn(name, readFileSync(join(root, name), "utf8")))).toEqual(
    [],
  );
});
