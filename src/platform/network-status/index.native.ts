import { addEventListener } from "@react-native-community/netinfo";

import type { NetworkStatus } from "./types";

export const networkStatus: NetworkStatus = {
  subscribe: (listener) => addEventListener(({ isConnected }) => listener({ isConnected })),
};
