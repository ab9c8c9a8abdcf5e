/** When a page inside the app may open another one. */
import { AccessibilityInfo, Platform, type GestureResponderEvent } from "react-native";

import { isFrameInPage, type PageRequest } from "./requests";

/** As in browsers. */
const TAP_COUNTS_MS = 5000;

/** In points. A finger that goes further scrolls, and tells its end all the same. */
const TAP_MOVES = 10;

/** Android tells a touch with its next frame, which may come after what the page has made of it. */
const TAP_TOLD_MS = 100;

/**
 * A bank's page opens the bank's app by itself. One that does so again and again would keep the guest out of ours, and an
 * advertisement opens none by itself.
 */
export function createLeave() {
  let start = { pageX: 0, pageY: 0 };
  let tappedAt = -Infinity;
  /** Since the last tap. */
  let hasOpenedApp = false;
  const hasTapped = () => Date.now() - tappedAt < TAP_COUNTS_MS;
  function countTap(): void {
    tappedAt = Date.now();
    hasOpenedApp = false;
  }

  return {
    startTouch: ({ nativeEvent }: GestureResponderEvent) => void (start = nativeEvent),
    endTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      if (Math.hypot(pageX - start.pageX, pageY - start.pageY) <= TAP_MOVES) countTap();
    },
    /** Whether the page may open an app now; it then has. */
    async take(request: PageRequest): Promise<boolean> {
      const isInFrame = isFrameInPage(request);
      // A frame's script presses its links as well.
      const isPressed = !isInFrame && request.navigationType === "click";
      if (isPressed || (await isUsedUntouched())) countTap();
      else if (!hasTapped()) await new Promise((resolve) => setTimeout(resolve, TAP_TOLD_MS));

      const isAllowed = !hasOpenedApp && (!isInFrame || hasTapped());
      hasOpenedApp ||= isAllowed;
      return isAllowed;
    },
    /** There was no such app. */
    giveBack: () => void (hasOpenedApp = false),
  };
}

/** Screen readers, switches and voices press what is in a page without touching it. iPhones tell of the first alone. */
const isUsedUntouched = (): Promise<boolean> =>
  Platform.OS === "android"
    ? AccessibilityInfo.isAccessibilityServiceEnabled()
    : AccessibilityInfo.isScreenReaderEnabled();
