import { render } from "@testing-library/react";

import { DSIcon, type DSIconProps } from "./DSIcon";
import { outlines } from "./outlines";
import type { IconName } from "./registry";

const cases: [DSIconProps, color: string, strokeWidth: number, path?: string][] = [
  [{ name: "heart" }, "#292935", 1.95],
  [{ name: "heart", size: 10, color: "purpleDawn" }, "#6E69AC", 1.7625],
  [{ name: "heart", size: 17, strokeWidth: 0 }, "#292935", 1.5],
  [{ name: "heart", size: 24, strokeWidth: 3 }, "#292935", 3],
  [{ name: "heart", isFocusedNavigation: true, color: "purpleDawn", strokeWidth: 3 }, "#F66236", 2],
  [{ name: "toString" as IconName, color: "purpleDawn" }, "#292935", 1.95, outlines["circle-question"]],
  [{}, "#292935", 1.95, outlines.distance],
];

test.each(cases)("%j is drawn in %s, %d wide", (props, stroke, strokeWidth, path = outlines.heart) => {
  const drawn = render(<DSIcon {...props} />).container.querySelector("path");
  expect(drawn?.getAttribute("d")).toBe(path);
  expect(drawn?.getAttribute("stroke")).toBe(stroke);
  expect(Number(drawn?.getAttribute("stroke-width"))).toBeCloseTo(strokeWidth);
});
