import type { ReactNode, RefCallback } from "react";
import type { ScrollView, ScrollViewProps, ViewProps } from "react-native";

/** Stands once around the whole app: the two below learn from it where the keyboard is. */
export type KeyboardProviderProps = Readonly<{ children: ReactNode }>;

/** A scrolling page with fields. The one that has the focus stays in sight, with what belongs under it. */
export type KeyboardScrollViewProps = Pick<
  ScrollViewProps,
  "children" | "style" | "contentContainerStyle"
> & { ref?: RefCallback<ScrollView> };

/** Gives its content the room above the keyboard, for what stands at the window's lower edge. */
export type KeyboardAvoidingViewProps = Pick<ViewProps, "children" | "style">;
