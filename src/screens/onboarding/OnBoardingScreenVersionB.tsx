import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { spacing } from "@/design-system/theme/tokens";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";
import { useIntl } from "@/i18n/intl";

import { Appear } from "./Appear";
import { BENEFITS_VERSION_B } from "./benefits";
import { Reassurance } from "./steps/Reassurance";
import { StepFooter } from "./steps/StepFooter";
import { StepSafeAreaContainer } from "./steps/StepSafeAreaContainer";
import { useLocationRequest } from "./useLocationRequest";

/** The tabs ask for notifications, once the guest has seen the first hotels. */
const TABS = { pathname: "/(tabs)", params: { askPushNotificationPermission: "true" } } as const;
/** The longest words of the title fit into it. */
const TITLE_WIDTH = 246;

/** The first launch on a single page. */
export function OnBoardingScreenVersionB() {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const { isRequested, requestLocation } = useLocationRequest({ next: TABS });
  const ids = testIds.onBoarding.step1;

  return (
    <StepSafeAreaContainer
      footer={
        <StepFooter
          style={{ marginBottom: bottom + spacing.s20 }}
          primaryButton={{
            label: formatMessage({ id: "common.continue" }),
            onPress: requestLocation,
            isDisabled: isRequested,
            isLoading: isRequested,
            testID: ids.continue,
          }}
        />
      }
    >
      <Appear style={[styles.title, { marginHorizontal: useTitleMargin() }]}>
        <DSText
          typo="headline"
          role="heading"
          maxFontSizeLocked={false}
          testID={ids.title}
          style={styles.centred}
        >
          {formatMessage({ id: "onboarding.page1.title" })}
        </DSText>
      </Appear>
      <View style={styles.grid}>
        {BENEFITS_VERSION_B.map(({ benefit, title, text }, index) => (
          <Appear key={benefit} isPopping delay={250 + index * 130} style={styles.cell}>
            <Reassurance
              benefit={benefit}
              pictureSize={56}
              title={formatMessage({ id: title })}
              description={formatMessage({ id: text })}
              descriptionTypo="body4_neutral"
            />
          </Appear>
        ))}
      </View>
    </StepSafeAreaContainer>
  );
}

/** Narrow phones and large text leave less beside the title. */
function useTitleMargin(): number {
  const width = useAppWindowWidth();
  const textScale = Math.min(useWindowDimensions().fontScale, 1.3);
  return Math.min(2 * spacing.s36, Math.max(spacing.s20, (width - TITLE_WIDTH * textScale) / 2));
}

const styles = StyleSheet.create({
  title: { marginTop: spacing.s36 },
  centred: { textAlign: "center" },
  grid: {
    flexGrow: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "center",
    rowGap: 48,
    paddingVertical: 24,
  },
  cell: { width: "50%", paddingHorizontal: 12 },
});
