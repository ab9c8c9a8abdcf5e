import { addEventListener, configure, NetInfoStateType } from "@react-native-community/netinfo";

import type { NetworkStatus } from "./types";

// Whether there is a network is all that the app asks. The kit would also call an outside address every minute.
configure({ reachabilityShouldRun: () => false });

export const networkStatus: NetworkStatus = {
  subscribe: (listener) =>
    addEventListener(({ type, isConnected }) =>
      // The kit takes for "no connection" what the phone can't tell yet, as at every start.
      listener({ isConnected: type === NetInfoStateType.unknown ? null : isConnected }),
    ),
};
