/** The filters that stand beside the search record: they hold for every search, and change it at once. */
import type { SearchParams } from "@/constants/searchParams";
import { useLumivaleStore } from "@/stores/useLumivaleStore";
import { useWithoutOnlinePaymentStore } from "@/stores/useWithoutOnlinePaymentStore";

export function switchFlagsOff(): void {
  useLumivaleStore.setState({ isLumivaleFilterEnabled: false });
  useWithoutOnlinePaymentStore.setState({ isWithoutOnlinePaymentFilterEnabled: false });
}

/** Links and campaigns name them among the search's own fields, where nobody reads them. */
export function withFlagsTakenOut(params: SearchParams): SearchParams {
  const { lumivaleOffer, withoutOnlinePayment, ...rest } = params;
  if (lumivaleOffer === undefined && withoutOnlinePayment === undefined) return params;
  if (lumivaleOffer !== undefined) {
    useLumivaleStore.setState({ isLumivaleFilterEnabled: Boolean(lumivaleOffer) });
  }
  if (withoutOnlinePayment !== undefined) {
    useWithoutOnlinePaymentStore.setState({
      isWithoutOnlinePaymentFilterEnabled: Boolean(withoutOnlinePayment),
    });
  }
  return rest;
}
