/** The "without prepayment" filter. It stands beside the search record, whose own field it overrides. */
import { create } from "zustand";

interface WithoutOnlinePaymentState {
  isWithoutOnlinePaymentFilterEnabled: boolean;
  toggleWithoutOnlinePaymentFilterStatus: () => void;
}

export const useWithoutOnlinePaymentStore = create<WithoutOnlinePaymentState>((set) => ({
  isWithoutOnlinePaymentFilterEnabled: false,
  toggleWithoutOnlinePaymentFilterStatus: () =>
    set((state) => ({ isWithoutOnlinePaymentFilterEnabled: !state.isWithoutOnlinePaymentFilterEnabled })),
}));

export function useFilterWithoutOnlinePayment() {
  const state = useWithoutOnlinePaymentStore();
  return {
    isWithoutOnlinePaymentFilterEnabled: state.isWithoutOnlinePaymentFilterEnabled,
    toggleWithoutOnlinePaymentFilter: state.toggleWithoutOnlinePaymentFilterStatus,
  };
}
