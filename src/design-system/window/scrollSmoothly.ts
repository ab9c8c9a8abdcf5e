import type { ScrollView } from "react-native";

const DURATION_MS = 350;
const INTERRUPTIONS = ["wheel", "touchstart", "pointerdown"] as const;

const running = new WeakMap<HTMLElement, () => void>();

/**
 * Moves a scroll view to a place, until the guest takes over. Step by step: Chromium 156 gives up its own smooth scrolling
 * after the first step in a view that scrolls in one direction only.
 */
export function scrollSmoothly(view: ScrollView | null, { x = 0, y = 0 }: { x?: number; y?: number }): void {
  const node = view?.getScrollableNode() as HTMLElement | undefined;
  if (!node) return;
  running.get(node)?.();

  const from = { x: node.scrollLeft, y: node.scrollTop };
  const startedAt = performance.now();
  let frame = requestAnimationFrame(step);
  running.set(node, stop);
  INTERRUPTIONS.forEach((name) => node.addEventListener(name, stop, { passive: true }));

  function step() {
    const progress = Math.min((performance.now() - startedAt) / DURATION_MS, 1);
    const eased = 1 - (1 - progress) ** 3;
    node!.scrollLeft = from.x + (x - from.x) * eased;
    node!.scrollTop = from.y + (y - from.y) * eased;
    if (progress < 1) frame = requestAnimationFrame(step);
    else stop();
  }

  function stop() {
    cancelAnimationFrame(frame);
    running.delete(node!);
    INTERRUPTIONS.forEach((name) => node!.removeEventListener(name, stop));
  }
}
