/** What a page inside the app may do besides showing web pages. */
import { AccessibilityInfo, type GestureResponderEvent } from "react-native";

import { isFrameInPage, type PageRequest } from "./requests";

interface Past {
  /** Whether the guest has tapped the page a moment ago. */
  hasTapped: boolean;
  /** Whether the page has opened another app since the last tap. */
  hasOpenedApp: boolean;
}

/** A bank's page opens the bank's app by itself. One that does so again and again would keep the guest out of ours. */
export function getLeave(request: PageRequest, { hasTapped, hasOpenedApp }: Past) {
  const isInFrame = isFrameInPage(request);
  /** Android doesn't tell. */
  const isKnown = request.isTopFrame !== undefined;
  return {
    // An advertisement opens none by itself.
    toOpenApp: !hasOpenedApp && (hasTapped || !isInFrame),
    toReplacePage: !isInFrame && (hasTapped || isKnown),
  };
}

/** As in browsers. */
const TAP_COUNTS_MS = 5000;

/** In points. A finger that goes further scrolls, and tells its end all the same. */
const TAP_MOVES = 10;

/** Android tells a touch with its next frame, which may come after what the page has made of it. */
const TAP_TOLD_MS = 100;

/** Keeps what has happened on one page, as far as it matters here. */
export function createLeave() {
  let start = { pageX: 0, pageY: 0 };
  let tappedAt = -Infinity;
  let hasOpenedApp = false;
  const hasTapped = () => Date.now() - tappedAt < TAP_COUNTS_MS;

  return {
    startTouch: ({ nativeEvent }: GestureResponderEvent) => void (start = nativeEvent),
    endTouch({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      if (Math.hypot(pageX - start.pageX, pageY - start.pageY) > TAP_MOVES) return;
      tappedAt = Date.now();
      hasOpenedApp = false;
    },
    async take(request: PageRequest) {
      // Screen readers press what is in a page without touching it.
      const isUntouched = await AccessibilityInfo.isScreenReaderEnabled();
      if (!hasTapped()) await new Promise((resolve) => setTimeout(resolve, TAP_TOLD_MS));
      const past = isUntouched
        ? { hasTapped: true, hasOpenedApp: false }
        : { hasTapped: hasTapped(), hasOpenedApp };
      const leave = getLeave(request, past);
      hasOpenedApp ||= leave.toOpenApp;
      return leave;
    },
    /** There was no such app. */
    giveBack: () => void (hasOpenedApp = false),
  };
}
