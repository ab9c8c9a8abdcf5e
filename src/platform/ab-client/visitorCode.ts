import { fastStore } from "../fast-store";

const KEY = "ab-client/visitor-code";

/** This installation's own code; made when it is first asked for. */
export function ownVisitorCode(): string {
  const stored = fastStore.getItem(KEY);
  if (stored) return stored;
  const visitorCode = Math.random().toString(36).slice(2);
  fastStore.setItem(KEY, visitorCode);
  return visitorCode;
}
