import { addEventListener, configure } from "@react-native-community/netinfo";

import type { NetworkStatus } from "./types";

// Whether there is a network is all that the app asks. The kit would also call an outside address every minute.
configure({ reachabilityShouldRun: () => false });

export const networkStatus: NetworkStatus = {
  subscribe: (listener) => addEventListener(({ isConnected }) => listener({ isConnected })),
};
