/** The frame of the stand-in web pages, and the escaping that every text in them goes through. */
import type { FastifyReply } from "fastify";

import { FONT_RULES } from "./fonts";

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

/** `content` is HTML: escape every foreign text in it. */
export function sendPage(reply: FastifyReply, title: string, content: string): FastifyReply {
  return reply.type("text/html; charset=utf-8").send(frame(title, content));
}

const frame = (title: string, content: string): string => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>${escapeHtml(title)}</title>
<style>
  ${FONT_RULES}
  body { margin: 0; background: #fff; color: #1c1b3a; font: 16px/1.55 Manrope, system-ui, sans-serif; }
  main { max-width: 640px; margin: 0 auto; padding: 24px 20px 64px; }
  h1 { font-size: 26px; line-height: 1.25; margin: 8px 0 16px; }
  h2 { font-size: 18px; margin: 28px 0 8px; }
  .note { margin: 0 0 20px; padding: 10px 14px; border-radius: 10px; background: #f3f1fb; font-size: 14px; }
  a { color: #5b3df5; }
  button, .button { display: inline-block; border: 0; border-radius: 24px; padding: 12px 22px; background: #5b3df5;
    color: #fff; font: inherit; font-weight: 600; text-decoration: none; white-space: nowrap; cursor: pointer; }
  input, select, textarea { font: inherit; padding: 9px 11px; border: 1px solid #c9c6da; border-radius: 8px; }
  table { border-collapse: collapse; width: 100%; font-size: 14px; }
  td, th { text-align: left; padding: 6px 8px 6px 0; border-bottom: 1px solid #eceaf5; vertical-align: top;
    overflow-wrap: anywhere; }
  code { font-size: 13px; }
</style>
</head>
<body><main>
${content}
</main></body>
</html>
`;
