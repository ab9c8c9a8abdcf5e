/** @jest-environment node */
import { readdirSync } from "node:fs";
import path from "node:path";

const root = path.join(__dirname, "..");
const FOLDERS = ["app", "src", "backend", "e2e", "phone", "dev", "scripts"];
/** An import names neither. */
const ENDING = /(\.(web|native|ios|android))?\.[a-z]+$/;

test("no two files are told apart by capitals alone: disks of Macs and Windows ignore them", () => {
  const names = FOLDERS.flatMap((folder) =>
    readdirSync(path.join(root, folder), { recursive: true }).map((name) =>
      path.join(folder, String(name)).replace(ENDING, ""),
    ),
  );
  const spellings = new Map(names.map((name) => [name.toLowerCase(), name]));
  expect(names.filter((name) => spellings.get(name.toLowerCase()) !== name)).toEqual([]);
});
