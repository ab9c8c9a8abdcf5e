import { createContext, use, useCallback, useRef, type ReactNode } from "react";
import { View, type ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { colors } from "@/design-system/theme/tokens";
import { scrollSmoothly } from "@/design-system/window/scrollSmoothly";
import { KeyboardScrollView } from "@/platform/keyboard";

type ScrollTo = (view: View | null) => void;

const ScrollContext = createContext<ScrollTo>(() => undefined);

/** The checkout's page. What stands in it can bring a part of itself into sight. */
export function TunnelScroll({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const scrollTo = useCallback<ScrollTo>(
    (view) => {
      content.current?.measureInWindow((_x, contentY) => {
        view?.measureInWindow((_viewX, viewY) => {
          scrollSmoothly(scroll.current, { y: Math.max(0, viewY - contentY - top - 16) });
        });
      });
    },
    [top],
  );
  return (
    <ScrollContext value={scrollTo}>
      <KeyboardScrollView
        ref={(view) => {
          scroll.current = view;
        }}
        style={{ flex: 1, backgroundColor: colors.pureCloud }}
      >
        <View ref={content} collapsable={false}>
          {children}
        </View>
      </KeyboardScrollView>
    </ScrollContext>
  );
}

export const useTunnelScroll = (): ScrollTo => use(ScrollContext);
