/** Vector drawings from a server, made safe to draw. */
import { camelCase, parse, type JsxAST, type XmlAST } from "react-native-svg";

type Properties = XmlAST["props"];

/** What a drawing may be made of. Scripts, pictures from elsewhere and texts are none of it. */
const SHAPES = new Set(
  "circle clipPath defs ellipse g line linearGradient mask path polygon polyline radialGradient rect stop svg".split(
    " ",
  ),
);
/** What may be said of a shape: no handlers, no links, nothing that only a component understands. */
const PROPERTIES = new Set(
  (
    "clipPath clipRule cx cy d fill fillOpacity fillRule fx fy gradientTransform gradientUnits height id mask " +
    "offset opacity points r rx ry stopColor stopOpacity stroke strokeDasharray strokeDashoffset strokeLinecap " +
    "strokeLinejoin strokeMiterlimit strokeOpacity strokeWidth transform viewBox width x x1 x2 y y1 y2"
  ).split(" "),
);

/** Throws when the text is no drawing. */
export function readDrawing(text: string): JsxAST {
  const drawing = parse(text, (root) => keepShapes(root, readStyleSheets(root)));
  if (drawing?.tag !== "svg") throw new Error("No vector drawing");
  return drawing;
}

const elementsIn = (node: XmlAST): XmlAST[] => node.children.filter((child) => typeof child === "object");

function keepShapes(node: XmlAST, sheet: Map<string, Properties>): XmlAST {
  const classes = String(node.props.class ?? "").split(/\s+/);
  const selectors = [node.tag, ...classes.map((name) => `.${name}`), `#${String(node.props.id)}`];
  const said = Object.assign({}, node.props, ...selectors.map((name) => sheet.get(name)), node.props.style);
  node.props = Object.fromEntries(Object.entries<string>(said).filter(([name]) => PROPERTIES.has(name)));
  node.children = elementsIn(node)
    .filter(({ tag }) => SHAPES.has(tag))
    .map((child) => keepShapes(child, sheet));
  return node;
}

/**
 * By selector: an element's name, a class or an id, which is all that drawing programs write. The package's own reader
 * of style sheets knows every selector, for another 170 KB of code.
 */
function readStyleSheets(node: XmlAST, sheet = new Map<string, Properties>()): Map<string, Properties> {
  if (node.tag === "style") {
    for (const [, selectors, rules] of node.children.join("").matchAll(/([^{}]+)\{([^{}]*)\}/g)) {
      for (const selector of selectors!.split(",")) {
        // The parser leaves a bracket before the first rule of a CDATA section.
        const name = selector.trim().replace(/^\[\s*/, "");
        sheet.set(name, { ...sheet.get(name), ...readRules(rules!) });
      }
    }
  }
  for (const child of elementsIn(node)) readStyleSheets(child, sheet);
  return sheet;
}

function readRules(rules: string): Properties {
  const pairs = rules.split(";").map((rule) => rule.split(":").map((part) => part.trim()));
  return Object.fromEntries(
    pairs.filter(([, value]) => value).map(([name, value]) => [camelCase(name!), value]),
  );
}
