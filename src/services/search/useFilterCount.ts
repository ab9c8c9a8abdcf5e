import { useLumivaleSuperFilter } from "@/stores/useLumivaleStore";
import { useSearchParamStore } from "@/stores/useSearchParamStore";
import { useFilterWithoutOnlinePayment } from "@/stores/useWithoutOnlinePaymentStore";

import { countParams } from "./countParams";
import { withFilterFlags } from "./searchRequest";

/** How many filters narrow the search, with those that stand beside its record. */
export function useFilterCount(): number {
  const { isLumivaleFilterEnabled } = useLumivaleSuperFilter();
  const { isWithoutOnlinePaymentFilterEnabled } = useFilterWithoutOnlinePayment();
  return useSearchParamStore(({ searchParams }) =>
    countParams(
      withFilterFlags(searchParams, { isLumivaleFilterEnabled, isWithoutOnlinePaymentFilterEnabled }),
    ),
  );
}
