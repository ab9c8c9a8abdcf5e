import { useEffect, useEffectEvent, type ReactNode } from "react";
import { View } from "react-native";

import type { Block } from "./pageLayout";
import type { PageScroll } from "./usePageScroll";

interface PageBlockProps {
  name: Block;
  measure: PageScroll["measure"];
  children: ReactNode;
}

/** A part of the page whose height is known to the tabs. */
export function PageBlock({ name, measure, children }: PageBlockProps) {
  const forget = useEffectEvent(() => measure(name, undefined));
  useEffect(() => () => forget(), []);
  return (
    <View collapsable={false} onLayout={({ nativeEvent }) => measure(name, nativeEvent.layout.height)}>
      {children}
    </View>
  );
}
