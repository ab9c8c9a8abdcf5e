import { render } from "@testing-library/react";
import { SvgAst } from "react-native-svg";

import { readDrawing } from "./readDrawing";

function draw(text: string): string {
  return render(<SvgAst ast={readDrawing(text)} override={{ width: 18 }} />).container.innerHTML;
}

test("draws shapes as their style sheet says, a shape's own words over it", () => {
  const drawn = draw(`<?xml version="1.0"?><!-- made by hand -->
    <svg viewBox="0 0 24 24"><style><![CDATA[.a, .b { fill: none; stroke-width: 2px } .b{stroke:red}]]></style>
      <g class="a"><path class="b" style="stroke:blue" d="M0 0h1"/></g></svg>`);
  expect(drawn).toContain('viewBox="0 0 24 24"');
  expect(drawn).toMatch(/<g [^>]*fill="none"/);
  expect(drawn).toMatch(/<path [^>]*stroke="blue"/);
  expect(drawn).toMatch(/<path [^>]*stroke-width="2px"/);
});

test("leaves out what could act or load", () => {
  const drawn = draw(`<svg onload="steal()" dangerouslySetInnerHTML="x"><script>steal()</script>
    <style>path { onclick: steal(); on-press: steal }</style>
    <image href="https://elsewhere/pixel.png"/><foreignObject><iframe src="https://elsewhere"/></foreignObject>
    <path onClick="steal()" d="M0 0h1">loose text</path></svg>`);
  expect(drawn).toContain('d="M0 0h1"');
  expect(drawn).not.toMatch(/steal|elsewhere|loose|script/i);
});

test.each(["", "<!doctype html><html><body>Not found</body></html>", "<svg><path></svg>", "{}"])(
  "takes %j for no drawing",
  (text) => expect(() => readDrawing(text)).toThrow(),
);
