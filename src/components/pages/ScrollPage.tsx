import { createContext, use, useMemo, useRef, type ReactNode } from "react";
import { Dimensions, View, type ScrollView, type StyleProp, type ViewStyle } from "react-native";

import { colors } from "@/design-system/theme/tokens";
import { scrollSmoothly } from "@/design-system/window/scrollSmoothly";
import { StatusBarGround } from "@/design-system/window/StatusBarGround";
import { getKeyboardHeight, KeyboardScrollView } from "@/platform/keyboard";

interface PageScroll {
  /** Moves the page until a part of it stands `space` below the window's upper edge. */
  toTop: (view: View | null, space: number) => void;
  /** Moves it only as far as it takes to show a part whole, and what follows within `space` below it. */
  intoSight: (view: View | null, space: number) => void;
}

const ScrollContext = createContext<PageScroll>({ toTop: () => undefined, intoSight: () => undefined });

interface ScrollPageProps {
  /** It begins at the very top of the window, and its header scrolls with it. */
  isBehindStatusBar?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A scrolling page with fields, of which the keyboard never covers the one in use. */
export function ScrollPage({ isBehindStatusBar = false, contentStyle, children }: ScrollPageProps) {
  const scroll = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const content = useRef<View>(null);
  const pageScroll = useMemo<PageScroll>(
    () => ({
      toTop(view, space) {
        content.current?.measureInWindow((_x, contentY) => {
          view?.measureInWindow((_viewX, viewY) => {
            scrollSmoothly(scroll.current, { y: Math.max(0, viewY - contentY - space) });
          });
        });
      },
      intoSight(view, space) {
        frame.current?.measureInWindow((_frameX, frameY, _frameWidth, frameHeight) => {
          content.current?.measureInWindow((_x, contentY) => {
            view?.measureInWindow((_viewX, viewY, _width, height) => {
              const keyboardY = Dimensions.get("window").height - getKeyboardHeight();
              const hidden = viewY + height + space - Math.min(frameY + frameHeight, keyboardY);
              if (hidden > 0) scrollSmoothly(scroll.current, { y: frameY - contentY + hidden });
            });
          });
        });
      },
    }),
    [],
  );
  return (
    <ScrollContext value={pageScroll}>
      <View ref={frame} collapsable={false} style={{ flex: 1, backgroundColor: colors.pureCloud }}>
        <KeyboardScrollView
          ref={(view) => {
            scroll.current = view;
          }}
          style={{ flex: 1 }}
        >
          <View ref={content} collapsable={false} style={contentStyle}>
            {children}
          </View>
        </KeyboardScrollView>
        {isBehindStatusBar && <StatusBarGround />}
      </View>
    </ScrollContext>
  );
}

/** For what stands in a `ScrollPage`; elsewhere nothing moves. */
export const usePageScroll = (): PageScroll => use(ScrollContext);
