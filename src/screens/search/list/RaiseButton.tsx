import { View } from "react-native";

import type { RaiseButtonProps } from "./RaiseButton.types";

/** In browsers the list scrolls at every height. */
export const RaiseButton = ({ style, children }: RaiseButtonProps) => <View style={style}>{children}</View>;
