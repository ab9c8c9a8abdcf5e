// eslint-disable-next-line no-restricted-imports -- this is what everybody else uses
export { Pressable } from "react-native";
