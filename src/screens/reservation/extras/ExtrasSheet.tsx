import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";

import { useSteadyFeatures } from "@/analytics/experiments/useSteadyFeatures";
import type { AddonDTO } from "@/api/schemas/addons";
import type { TunnelBookingDTO } from "@/api/schemas/booking";
import type { ParentOfferType } from "@/api/schemas/enums";
import { getAddonQuantities, getMostUnits } from "@/components/addons/addonQuantities";
import { ChangeWait } from "@/components/ChangeWait";
import { Breakdown } from "@/components/price-breakdown/Breakdown";
import { DSButton } from "@/design-system/buttons/DSButton";
import { FooterFade } from "@/design-system/display/FooterFade";
import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { DSModalCustom, SLIDE_MS } from "@/design-system/modals/DSModalCustom";
import { openModal } from "@/design-system/modals/modalStack";
import { ChoiceSheet } from "@/design-system/pickers/ChoiceSheet";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { intlShape, useIntl } from "@/i18n/intl";
import { getPrice } from "@/i18n/money";
import { BookingPart } from "@/screens/BookingPart";
import { resolveAbTestPricing, useIsPricesIncludeAllTaxesUs } from "@/services/prices/allTaxes";

import { ExtraItem } from "./ExtraItem";
import { useExtraChoices } from "./useExtraChoices";

interface ExtrasSheetProps {
  isVisible: boolean;
  booking: TunnelBookingDTO;
  offerType: ParentOfferType;
  addons: readonly AddonDTO[];
  onClose: () => void;
}

/** All extras of the booked offer, what the booking then costs, and its confirmation. */
export function ExtrasSheet({ isVisible, booking, offerType, addons, onClose }: ExtrasSheetProps) {
  const { formatMessage } = useIntl();
  const choices = useExtraChoices(booking, addons, () => {
    onClose();
    setTimeout(tellSaved, SLIDE_MS);
  });
  const { shown, quantities, isPriced, isBusy, isSaving } = choices;
  // The picker keeps its extra until it has slid away.
  const [picked, setPicked] = useState<AddonDTO>();
  const [isPicking, setPicking] = useState(false);

  function pick(addon: AddonDTO) {
    setPicked(addon);
    setPicking(true);
  }

  useSteadyFeatures(isVisible);
  // The total of the list above.
  const { pricing } = resolveAbTestPricing(shown.breakdown, shown.breakdownB, useIsPricesIncludeAllTaxesUs());
  const totalPrice = getPrice(pricing?.total?.customerPrice);
  return (
    <DSModalCustom
      label={formatMessage({ id: "booking.detail.update_addons.title" })}
      isVisible={isVisible}
      mode="full"
      onClose={onClose}
    >
      <FlatList
        data={addons}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <DSText typo="title2" role="heading">
            {formatMessage({ id: "booking.detail.update_addons.title" })}
          </DSText>
        }
        renderItem={({ item }) => (
          <ExtraItem addon={item} quantity={quantities[item.id] ?? 0} isLocked={isBusy} onPick={pick} />
        )}
        ListFooterComponent={
          <BookingPart booking={shown}>
            <Breakdown booking={shown} displayLocation="addonsPostBooking" offerType={offerType} />
          </BookingPart>
        }
      />
      <View style={styles.footer}>
        <FooterFade color="pureCloud" />
        <DSButton
          label={
            isPriced
              ? formatMessage({ id: "booking.detail.update_addons.confirm" }, { totalPrice })
              : formatMessage({ id: "booking.detail.update_addons.back" })
          }
          isDisabled={isBusy}
          isLoading={isBusy}
          onPress={isPriced ? () => void choices.save() : onClose}
        />
      </View>
      <LoadingOverlay isLoading={isSaving} />
      <ChangeWait isWaiting={isSaving} style={styles.wait} />
      <ChoiceSheet
        isVisible={isPicking}
        isLabelShown
        label={picked?.label ?? ""}
        choices={picked ? getChoices(picked, getAddonQuantities(booking)[picked.id] ?? 0) : []}
        selected={picked && quantities[picked.id]}
        onSelect={(quantity) => picked && void choices.choose(picked.id, quantity)}
        onClose={() => setPicking(false)}
        onEventClose={() => setPicked(undefined)}
      />
    </DSModalCustom>
  );
}

/** From none to as many as there are, or as the booking has already. */
const getChoices = (addon: AddonDTO, booked: number) =>
  Array.from({ length: Math.max(getMostUnits(addon), booked) + 1 }, (_, value) => ({
    value,
    label: String(value),
  }));

function tellSaved(): void {
  const { formatMessage } = intlShape;
  openModal("DSModal", {
    icon: { name: "circle-check", size: 60, color: "smartBlue" },
    title: formatMessage({ id: "booking.detail.update_addons.confirmation.title" }),
    body: formatMessage({ id: "booking.detail.update_addons.confirmation.description" }),
  });
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 20, paddingBottom: 32 },
  footer: { paddingHorizontal: 20, paddingVertical: 12, backgroundColor: colors.pureCloud },
  // Below the waiting sign.
  wait: { top: "50%", marginTop: 24, paddingHorizontal: 20, zIndex: 1 },
});
