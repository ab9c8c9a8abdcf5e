import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DotLoader } from "@/design-system/display/DotLoader";
import { DSLink } from "@/design-system/display/DSLink";
import { DSMiscPagination } from "@/design-system/display/DSMiscPagination";
import { DSPrice } from "@/design-system/display/DSPrice";
import { DSTag } from "@/design-system/display/DSTag";
import { LoadingOverlay } from "@/design-system/display/LoadingOverlay";
import { LumivaleGradient } from "@/design-system/display/LumivaleGradient";
import { StarRatingRow } from "@/design-system/display/StarRatingRow";
import { UserAvatar } from "@/design-system/display/UserAvatar";
import { DSText } from "@/design-system/text/DSText";

import { Example } from "../kit/Example";

export const title = "Prices, links, small pieces";

const euros = (amount: number) => ({ amount: amount * 100, subunitDivisor: 100, currency: "EUR" as const });
const ignore = () => {};

export default function DisplayPage() {
  return (
    <>
      <Example title="Price: plain, 19 % off, 20 % off, for two persons">
        <DSPrice price={euros(79)} subprice={euros(99)} />
        <DSPrice price={euros(79)} subprice={euros(99)} discountPercentage="19" />
        <DSPrice price={euros(79)} subprice={euros(99)} discountPercentage="-20" displayAsterisk />
        <DSPrice price={euros(1279)} subprice={euros(1999)} discountPercentage="35" capacity={2} />
      </Example>
      <Example title="Links">
        <DSLink label="common.close" onPress={ignore} />
        <DSLink label="hello@zelmor.example" icon="mail" size="large" isUnderlined onPress={ignore} />
        <DSLink label="Open" isOpen onPress={ignore} />
        <DSLink label="Closed" isOpen={false} onPress={ignore} />
        <DSLink label="Disabled" icon="phone" hasChevronRight disabled onPress={ignore} />
        <DSLink
          label="Allgemeine Geschäftsbedingungen und Datenschutzbestimmungen der Unterkunft anzeigen"
          icon="circle-info"
          hasChevronRight
          onPress={ignore}
        />
      </Example>
      <Dots />
      <Example title="Stars, tag, loader" isRow>
        <StarRatingRow count={4} />
        <StarRatingRow count={5} size={16} />
        <DSTag label="Neuheit" />
        <DotLoader />
      </Example>
      <Example title="Loading overlay">
        <View style={styles.covered}>
          <DSText>Covered while loading</DSText>
          <LoadingOverlay isLoading />
        </View>
      </Example>
      <Example title="Avatars" isRow>
        <UserAvatar guestFirstName="élodie" />
        <UserAvatar guestFirstName="abc" />
        <UserAvatar />
        <UserAvatar guestFirstName="Marie" isSmall />
        <UserAvatar guestFirstName="Jan" isHotelDetailHeader />
        <UserAvatar guestFirstName="Wim" size={47} />
      </Example>
      <Example title="Lumivale gradient">
        <LumivaleGradient style={styles.lumivale}>
          <DSText typo="title3" color="pureCloud">
            Lumivale
          </DSText>
        </LumivaleGradient>
      </Example>
    </>
  );
}

function Dots() {
  const [index, setIndex] = useState(0);
  return (
    <Example title={`Dots: ${index + 1} of 10`} isRow background="shadowBlack20">
      <DSMiscPagination length={10} currentIndex={index} />
      <DSMiscPagination length={3} currentIndex={index % 3} />
      <DSButton label="Next" size="small" style={{ width: 90 }} onPress={() => setIndex((index + 1) % 10)} />
    </Example>
  );
}

const styles = StyleSheet.create({
  covered: { height: 60 },
  lumivale: { padding: 16, borderRadius: 10 },
});
