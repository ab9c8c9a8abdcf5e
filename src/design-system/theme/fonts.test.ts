import { readFileSync } from "fs";
import { basename } from "path";

import fontOptions from "@/assets/fonts/fonts.json";

import { fontFiles } from "./fontFiles";
import { fonts } from "./tokens";

/** The files that phones are given, by the family that the app asks for. */
const installed = fontOptions.android.fonts.flatMap(({ fontFamily, fontDefinitions }) =>
  fontDefinitions.map(({ path, weight }) => ({ family: fontFamily, weight, path })),
);

const FAMILY = 1;
const TYPOGRAPHIC_FAMILY = 16;

/** What iOS reads: the family name and weight inside the file. */
function readFont(path: string): { family: string | undefined; weight: number } {
  const file = readFileSync(path);
  const tableAt = (tag: string) => {
    const record = Array.from({ length: file.readUInt16BE(4) }, (_, index) => 12 + 16 * index).find(
      (offset) => file.toString("latin1", offset, offset + 4) === tag,
    );
    return file.readUInt32BE(record! + 8);
  };
  const table = tableAt("name");
  const texts = table + file.readUInt16BE(table + 4);
  const names = new Map<number, string>();
  for (let index = 0; index < file.readUInt16BE(table + 2); index++) {
    const record = table + 6 + 12 * index;
    const start = texts + file.readUInt16BE(record + 10);
    const text = Buffer.from(file.subarray(start, start + file.readUInt16BE(record + 8))).swap16();
    names.set(file.readUInt16BE(record + 6), text.toString("utf16le"));
  }
  return {
    family: names.get(TYPOGRAPHIC_FAMILY) ?? names.get(FAMILY),
    weight: file.readUInt16BE(tableAt("OS/2") + 4),
  };
}

test.each(installed)(
  "$path is named $family inside and has the weight $weight",
  ({ path, family, weight }) => {
    expect(readFont(path)).toEqual({ family, weight });
  },
);

test("iOS, Android and the browser get the same files", () => {
  expect(fontOptions.ios.fonts).toEqual(installed.map(({ path }) => path));
  expect(fontFiles.map(({ family, weight }) => `${family} ${weight}`)).toEqual(
    installed.map(({ family, weight }) => `${family} ${weight}`),
  );
  const browserSource = readFileSync("src/design-system/theme/fontFiles.ts", "utf8");
  for (const { path } of installed) expect(browserSource).toContain(basename(path));
});

test("every text style finds its family and weight", () => {
  const available = installed.map(({ family, weight }) => `${family} ${weight}`);
  for (const style of Object.values(fonts)) {
    expect(available).toContain(`${style.fontFamily} ${style.fontWeight}`);
  }
});
