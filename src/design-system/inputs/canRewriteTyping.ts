import { Platform } from "react-native";

/**
 * Whether a field may show another text than the one that is being typed into it. Android's keyboards compose a word
 * before they hand it over, and write it once more where its letters have been changed meanwhile: there a field waits
 * until the guest leaves it. Keyboards for numbers compose nothing.
 */
export const canRewriteTyping = Platform.OS !== "android";
