import type { ViewProps } from "react-native";

/** Several texts are spoken as one. */
export type Spoken = string | null | undefined | false | readonly (string | null | undefined | false)[];

/** An alert interrupts what a browser's screen reader is saying, a polite text waits. */
export type Urgency = "alert" | "polite";

/** For the element that shows the text. */
export type SpokenProps = Pick<ViewProps, "role" | "aria-live">;
