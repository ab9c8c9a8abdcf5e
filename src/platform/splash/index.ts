import picture from "@/assets/images/splash.png";

import type { Splash } from "./types";

const FADE_MS = 200;

let screen: HTMLElement | undefined;

/** A browser has no splash screen of its own: the same picture lies over the page until the app has its first screen. */
export const splash: Splash = {
  hold() {
    if (typeof document === "undefined" || screen) return;
    screen = document.createElement("div");
    screen.setAttribute("aria-hidden", "true");
    screen.style.cssText = `position:fixed;inset:0;z-index:1000;display:grid;place-items:center;background:white;transition:opacity ${FADE_MS}ms`;
    const image = document.createElement("img");
    // In a browser build an imported picture is its address.
    image.src = (picture as { uri: string }).uri;
    image.width = 120;
    screen.append(image);
    document.body.append(screen);
  },
  hide() {
    if (!screen) return;
    const leaving = screen;
    screen = undefined;
    leaving.style.opacity = "0";
    leaving.style.pointerEvents = "none";
    setTimeout(() => leaving.remove(), FADE_MS);
  },
};
