import type { UseQueryResult } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";

import { onReconnect } from "@/platform/network-status/onReconnect";

import { useOnReturn } from "./useOnReturn";

type Load = Pick<UseQueryResult, "isEnabled" | "isError" | "isFetching" | "dataUpdatedAt" | "refetch">;

/**
 * What failed, or what another screen has cancelled, loads again when the guest comes back to the page; so does what was
 * loaded more than `freshMs` ago. What failed also does when the device has a connection again. Until the new answer has
 * come, the old one stays.
 * @param isWanted asked at that moment
 */
export function useReloadOnReturn(load: Load, freshMs = Infinity, isWanted = () => true): void {
  const { isEnabled, isError, isFetching, dataUpdatedAt, refetch } = load;
  const reload = () => {
    if (isEnabled && !isFetching && isWanted()) void refetch({ cancelRefetch: false });
  };
  useOnReturn(() => {
    // 0 until it has loaded, also while the answer to another request stands in.
    if (isError || dataUpdatedAt === 0 || Date.now() - dataUpdatedAt > freshMs) reload();
  });
  const reloadFailed = useEffectEvent(() => {
    if (isError) reload();
  });
  useEffect(() => onReconnect(() => reloadFailed()), []);
}
