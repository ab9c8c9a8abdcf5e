import type { HtmlViewProps } from "./types";

/** A frame that may open windows and nothing else. */
export function HtmlView({ html }: HtmlViewProps) {
  return <iframe srcDoc={html} sandbox="allow-popups allow-popups-to-escape-sandbox" style={STYLE} />;
}

const STYLE = { flex: 1, width: "100%", border: 0 } as const;
