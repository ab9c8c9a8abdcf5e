import { useState } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useToday } from "@/design-system/calendars/useToday";
import { DSTag } from "@/design-system/display/DSTag";
import { usePageName } from "@/design-system/speech/usePageName";
import { colors } from "@/design-system/theme/tokens";
import { useAroundMe, useRemoteConfig, useSearchAutocomplete } from "@/hooks";
import { formatLocalized, parseISODate } from "@/i18n/dates";
import { useIntl } from "@/i18n/intl";
import { KeyboardAvoidingView } from "@/platform/keyboard";
import { getChosenDay, getCurrentSearch, getOpenDay } from "@/services/search/currentSearch";
import { switchFlagsOff } from "@/services/search/filterFlags";
import { useHomePendingFiltersStore } from "@/stores/useHomePendingFiltersStore";
import { useMapPOI } from "@/stores/useMapPOI";
import { useSearchParamStore } from "@/stores/useSearchParamStore";

import { BackRow } from "../BackRow";
import { DayChoice } from "../date/DayChoice";
import type { PlaceChoice } from "../destination/placeChoice";
import { toIds } from "../filters/draft";
import { returnToResults } from "../returnToResults";
import { toggled } from "../toggled";
import { useLeaveOnce } from "../useLeaveOnce";
import { Collapsible } from "./Collapsible";
import { PlaceStep } from "./PlaceStep";
import { RefineStep } from "./RefineStep";
import { StepCard } from "./StepCard";
import { STEP_HEADING_HEIGHT, StepHeading } from "./StepHeading";
import { StepperButton } from "./StepperButton";
import { getStepAfter, getSteps, withAnswers, type Step } from "./stepperSearch";

/** Where, when and, in some markets, with what: asked step by step, searched at the end. */
export function SearchPlaceScreen() {
  const { formatMessage } = useIntl();
  const { top, bottom } = useSafeAreaInsets();
  const { locale, searchPage } = useRemoteConfig();
  const today = useToday();
  const leaveOnce = useLeaveOnce();
  const steps = getSteps(locale);
  const title = formatMessage({ id: "search-stepper-form.title" });
  usePageName(title);

  const [step, setStep] = useState<Step>("place");
  const nextStep = getStepAfter(steps, step);
  const [isSearchFocused, setSearchFocused] = useState(false);
  const [place, setPlace] = useState<PlaceChoice>();
  const [day, setDay] = useState(getChosenDay);
  const [groupIds, setGroupIds] = useState(() =>
    toIds(useHomePendingFiltersStore.getState().pendingFilters?.amenitiesAccessIncludedGroupIds),
  );
  const destination = useSearchAutocomplete();
  const typed = destination.searchTerm.trim();
  /** The guest wants the results, and is still being looked for. */
  const [isSearchDue, setSearchDue] = useState(false);

  function search(where: PlaceChoice | undefined) {
    leaveOnce(() => {
      const { pendingFilters } = useHomePendingFiltersStore.getState();
      const current = getCurrentSearch();
      const answers = { place: where, day: getOpenDay(day), groupIds };
      const next = withAnswers(current, answers, { pendingFilters, searchPage, now: new Date() });
      returnToResults("search_engine_navigation", next, () => {
        if (pendingFilters) switchFlagsOff();
        if (where || searchPage) useMapPOI.getState().setPoi(where?.poi);
        if (day) useSearchParamStore.setState({ unaskedDay: undefined });
      });
    });
  }

  const nearMe = formatMessage({ id: "search-stepper-form.place-around-me" });
  const aroundMe = useAroundMe(({ latitude, longitude }) => {
    const found = { name: nearMe, centroid: [latitude, longitude] } satisfies PlaceChoice;
    setPlace(found);
    setSearchFocused(false);
    if (isSearchDue) search(found);
    // A guest who has gone on meanwhile stays where they are.
    else setStep((current) => (current === "place" ? "date" : current));
  });

  function open(next: Step) {
    setStep(next);
    setSearchDue(false);
    if (next === "place") return;
    setSearchFocused(false);
    Keyboard.dismiss();
  }

  function goOn() {
    if (typed) {
      // Its suggestions alone say which place that is.
      open("place");
      Keyboard.dismiss();
      destination.lookUp();
    } else if (nextStep) open(nextStep);
    else if (aroundMe.isLocating) setSearchDue(true);
    else search(place);
  }

  const placeName = typed || (aroundMe.isLocating ? nearMe : place?.name);

  return (
    <KeyboardAvoidingView style={[styles.screen, { paddingTop: top }]}>
      <Collapsible isCollapsed={isSearchFocused} height={70}>
        <BackRow title={title} />
      </Collapsible>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={styles.cards}
      >
        <StepCard
          isOpen={step === "place"}
          onOpen={() => open("place")}
          title={formatMessage({ id: "search-stepper-form.place-title" })}
          answer={placeName ?? formatMessage({ id: "search-stepper-form.place-trigger-cta" })}
          isAnswered={!typed && !!placeName}
        >
          <Collapsible isCollapsed={isSearchFocused} height={STEP_HEADING_HEIGHT}>
            <StepHeading text={formatMessage({ id: "search-stepper-form.place-title" })} />
          </Collapsible>
          <PlaceStep
            search={destination}
            aroundMe={aroundMe}
            isSearchFocused={isSearchFocused}
            setSearchFocused={setSearchFocused}
            day={day}
            groupIds={groupIds}
            onChoosePlace={(chosen) => {
              aroundMe.forget();
              destination.setSearchTerm("");
              setPlace(chosen);
              open("date");
            }}
          />
        </StepCard>
        <StepCard
          isOpen={step === "date"}
          onOpen={() => open("date")}
          title={formatMessage({ id: "search-stepper-form.date-trigger-label" })}
          answer={
            day
              ? formatLocalized(parseISODate(day), "dd MMMM yyyy")
              : formatMessage({ id: "search-stepper-form.date-trigger-cta" })
          }
          isAnswered={!!day}
        >
          <StepHeading text={formatMessage({ id: "search-stepper-form.date-title" })} />
          <DayChoice
            isCompact
            today={today}
            selectedDate={day}
            onChangeDate={(chosen) => {
              setDay(chosen);
              open(getStepAfter(steps, "date") ?? "date");
            }}
          />
        </StepCard>
        {steps.includes("refine") && (
          <StepCard
            isOpen={step === "refine"}
            onOpen={() => open("refine")}
            title={formatMessage({ id: "search-stepper-form.refine-trigger-label" })}
            answer={formatMessage({ id: "search-stepper-form.refine-trigger-cta" })}
            isAnswered={groupIds.length > 0}
          >
            <StepHeading text={formatMessage({ id: "search-stepper-form.refine-trigger-title" })}>
              <DSTag label={formatMessage({ id: "common.optional" })} />
            </StepHeading>
            <RefineStep groupIds={groupIds} onToggle={(id) => setGroupIds((ids) => toggled(ids, id))} />
          </StepCard>
        )}
      </ScrollView>
      <StepperButton
        step={step}
        isLastStep={!nextStep}
        hasWishes={groupIds.length > 0}
        isWaiting={isSearchDue && aroundMe.isLocating}
        onPress={goOn}
      />
      <View style={{ height: bottom }} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.purpleWhiteLight },
  scroller: { flex: 1 },
  cards: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
});
