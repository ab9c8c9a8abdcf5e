import { LinearGradient } from "expo-linear-gradient";
import { useState, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import type { HotelCardDTO } from "@/api/schemas/hotelCard";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { DSText } from "@/design-system/text/DSText";
import { useIntl } from "@/i18n/intl";
import { getSlots } from "@/services/search/stayDurations";

import type { OnCardPress } from "./clickedElement";
import { DSTimeslot } from "./DSTimeslot";
import { SlotGround } from "./SlotGround";
import { formatSlot } from "./slotTimes";

interface HotelAvailabilitiesProps {
  hotel: Pick<HotelCardDTO, "id" | "offerAvailabilities">;
  /** The places of the slots that are to stand out, since their rooms are free right now, as "0,2". */
  slotsFreeNow?: string;
  onPress: OnCardPress;
}

/** The hours at which the hotel can be booked, each a way into its page. */
export function HotelAvailabilities({ hotel, slotsFreeNow, onPress }: HotelAvailabilitiesProps) {
  const slots = getSlots(hotel.offerAvailabilities?.timeslots);
  if (slots.length === 0) return null;

  const freeNow = slotsFreeNow?.split(",") ?? [];
  const chips = slots.map((slot, index) => (
    <DSTimeslot
      key={index}
      start={slot.startHour}
      end={slot.endHour}
      hasInstantCheckin={freeNow.includes(String(index))}
      onPress={() => onPress("timeslots", slot)}
    />
  ));
  const open = () => onPress("other");
  return (
    <View>
      {freeNow.length > 0 && (
        <SlotGround onPress={open} style={styles.freeNow}>
          <FreeNow />
        </SlotGround>
      )}
      {slots.length > 2 ? (
        // Lists use a card again for another hotel: each row of hours begins with its first one.
        <ScrollingRow key={`${hotel.id} ${slots.map(formatSlot).join()}`}>
          <SlotGround onPress={open} style={styles.row}>
            {chips}
          </SlotGround>
        </ScrollingRow>
      ) : (
        <SlotGround onPress={open} style={[styles.row, styles.fixedRow]}>
          {chips}
        </SlotGround>
      )}
    </View>
  );
}

function FreeNow() {
  return (
    <>
      <DSIcon name="speed" size={16} color="orangeJuice" />
      <DSText typo="body4_neutral" color="orangeJuice">
        {useIntl().formatMessage({ id: "search.card-hotel.instant-checkin" })}
      </DSText>
    </>
  );
}

/** Fades at its edges tell that there is more. */
function ScrollingRow({ children }: { children: ReactNode }) {
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const [isAtStart, setIsAtStart] = useState(true);
  const [isAtEnd, setIsAtEnd] = useState(false);
  return (
    <View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) => {
          setIsAtStart(contentOffset.x <= 0);
          setIsAtEnd(contentOffset.x + layoutMeasurement.width >= 0.98 * contentSize.width);
        }}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {!isAtStart && <Fade side="left" />}
      {!isAtEnd && contentWidth > width && <Fade side="right" />}
    </View>
  );
}

const TO_WHITE = ["rgba(255, 255, 255, 0)", "rgb(255, 255, 255)"] as const;

function Fade({ side }: { side: "left" | "right" }) {
  const [left, right] = [
    { x: 0, y: 0 },
    { x: 1, y: 0 },
  ];
  return (
    <LinearGradient
      colors={TO_WHITE}
      start={side === "left" ? right : left}
      end={side === "left" ? left : right}
      style={[styles.fade, { [side]: 0 }]}
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: { gap: 8, paddingTop: 8 },
  // Two long slots are wider than the smallest phones.
  fixedRow: { flexWrap: "wrap" },
  freeNow: { alignItems: "center", gap: 4, paddingTop: 8 },
  fade: { position: "absolute", top: 0, bottom: 0, width: 32, pointerEvents: "none" },
});
