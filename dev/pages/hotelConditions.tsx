import { StyleSheet, View } from "react-native";

import { TaxesAndFees } from "@/components/TaxesAndFees";
import { HotelSpecificCondition } from "@/screens/hotel/sections/conditions/HotelSpecificCondition";
import { HotelFAQ } from "@/screens/hotel/sections/faq/HotelFAQ";

import { Example } from "../kit/Example";
import {
  allConditions,
  equipments,
  money,
  noConditions,
  noTaxes,
  summerDay,
  usTaxes,
} from "../kit/sampleHotelPage";

export const title = "Hotel page: conditions and questions";

const summerOnly = equipments.map((equipment) => ({ ...equipment, openingClosingHours: null }));
const share = {
  ...noConditions,
  depositType: "requested_with_amount",
  depositAmountType: "percent",
  depositPercentage: 0.125,
};

export default function HotelConditionsPage() {
  return (
    <>
      <Example isFullWidth title="Everything, in Singapore">
        <HotelSpecificCondition
          checkinDate={summerDay}
          conditions={allConditions}
          equipments={equipments}
          isSingaporeHotel
        />
      </Example>
      <Example isFullWidth title="Only closures of the season">
        <HotelSpecificCondition
          checkinDate={summerDay}
          conditions={noConditions}
          equipments={summerOnly}
          isSingaporeHotel={false}
        />
      </Example>
      <Example isFullWidth title="A share as deposit">
        <HotelSpecificCondition
          checkinDate={summerDay}
          conditions={share}
          equipments={[]}
          isSingaporeHotel={false}
        />
      </Example>
      <Example isFullWidth title="Nothing to say: no section">
        <HotelSpecificCondition
          checkinDate={summerDay}
          conditions={noConditions}
          equipments={[]}
          isSingaporeHotel={false}
        />
      </Example>
      <Example isFullWidth title="Every question, in Singapore">
        <HotelFAQ
          specificConditions={allConditions}
          equipments={equipments}
          countryCode="SG"
          checkinDate={summerDay}
          taxesAndFees={usTaxes}
        />
      </Example>
      <Example isFullWidth title="A hotel that says nothing">
        <HotelFAQ
          specificConditions={noConditions}
          equipments={[]}
          countryCode="FR"
          checkinDate={summerDay}
          taxesAndFees={noTaxes}
        />
      </Example>
      <Example isFullWidth title="Taxes: on top, in prices with all taxes, included">
        <View style={styles.padded}>
          <TaxesAndFees exclusiveTaxes={usTaxes.exclusiveTaxesAndFees} inclusiveTaxes={[]} />
          <TaxesAndFees
            exclusiveTaxes={usTaxes.exclusiveTaxesAndFees}
            inclusiveTaxes={[]}
            isPricesIncludeAllTaxesUs
          />
          <TaxesAndFees
            exclusiveTaxes={[]}
            inclusiveTaxes={[{ name: "hotel.taxesAndFees.vat", price: money(9), unit: false }]}
          />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  padded: { paddingHorizontal: 20, gap: 24 },
});
