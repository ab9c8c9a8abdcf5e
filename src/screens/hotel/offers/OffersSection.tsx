import { router } from "expo-router";
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { logHotelPageCalendar } from "@/analytics/events/catalogue";
import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { RatePlanDTO } from "@/api/schemas/offers";
import { FailurePage } from "@/components/pages/FailurePage";
import { CalendarPicker } from "@/design-system/calendars/CalendarPicker";
import { HotelCalendarModal } from "@/design-system/calendars/HotelCalendarModal";
import { DSIcon } from "@/design-system/icons/DSIcon";
import { testIds } from "@/design-system/testIds";
import { colors } from "@/design-system/theme/tokens";
import { getFailureKind } from "@/errors/getFailureKind";
import { useDisclosure, useKameleoonFeatureFlag, useRemoteConfig } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { changeSearch } from "@/services/search/changeSearch";
import { useDaypassOfferStore } from "@/stores/useDaypassOfferStore";

import { DaypassOffers } from "./daypass/DaypassOffers";
import { groupByTimeslot } from "./groupByTimeslot";
import { NoOffer } from "./NoOffer";
import { getFilter, getOfferBlocks, type OfferTypeFilter } from "./offerBlocks";
import { OffersSectionHeader } from "./OffersSectionHeader";
import { OfferTypeFilterBlock, OfferTypeSegmentedControl } from "./OfferTypeControls";
import { TimeslotOffers } from "./TimeslotOffers";
import { useFirstOpenDate, useOpenDates } from "./useOpenDates";
import { useOffers } from "./useOffers";
import { useReservation } from "./useReservation";

export interface OffersSectionProps {
  hotel: HotelDTO;
  /** The page's one date, "yyyy-MM-dd". */
  checkinDate: string;
  onChangeDate: (date: string) => void;
}
