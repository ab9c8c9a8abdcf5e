import { Tabs } from "expo-router";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { FEATURE_KEYS } from "@/analytics/experiments/featureKeys";
import { SteadyVersion } from "@/components/SteadyVersion";
import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { testIds } from "@/design-system/testIds";
import { DSText } from "@/design-system/text/DSText";
import { useKameleoonFeatureFlag, useLumivale } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { screenInTab } from "@/screens/ScreenBoundary";
import { useAuthStore } from "@/stores/useAuthStore";
import { useGeolocationStore } from "@/stores/useGeolocationStore";

import { AnimatedTabBar } from "./AnimatedTabBar";
import { totalTabBarHeight } from "./tabBarHeight";
import { tabList } from "./tabList";

export function TabsLayout() {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const isLoggedIn = useAuthStore((state) => state.isLoggedIn);
  const { isLumivaleAvailableOnRemoteConfig } = useLumivale();
  const position = useGeolocationStore((state) => state.geolocation);
  const hasNewHomePage = useKameleoonFeatureFlag(FEATURE_KEYS.NEW_HOME_PAGE).value === "on";
  const tabs = tabList({ hasNewHomePage, isLumivaleOffered: isLumivaleAvailableOnRemoteConfig, isLoggedIn });

  return (
    <SteadyVersion feature={FEATURE_KEYS.NEW_HOME_PAGE}>
      <Tabs
        tabBar={(bar) => <AnimatedTabBar {...bar} animatedRouteName={hasNewHomePage ? "explore" : "index"} />}
        screenOptions={{
          headerShown: false,
          tabBarHideOnKeyboard: false,
          tabBarLabelPosition: "below-icon",
          tabBarStyle: {
            height: totalTabBarHeight(bottom),
            paddingVertical: 4,
            borderTopWidth: 1,
            borderTopColor: "#E3E5EF",
            backgroundColor: "#FFFFFF",
          },
        }}
        screenLayout={screenInTab}
      >
        {tabs.map(({ route, label, icon, hasButton }) => {
          const title = formatMessage({ id: label });
          const showsMap = route === "index" || route === "explore";
          return (
            <Tabs.Screen
              key={route}
              name={route}
              initialParams={
                showsMap ? { latitude: position?.latitude, longitude: position?.longitude } : undefined
              }
              options={{
                href: hasButton ? undefined : null,
                title,
                tabBarAccessibilityLabel: title,
                tabBarLabel: ({ focused }) => <TabLabel focused={focused} title={title} />,
                tabBarIcon: ({ focused }) => (
                  <TabIcon focused={focused} focusedIcon={icon} unfocusedIcon={icon} />
                ),
              }}
            />
          );
        })}
      </Tabs>
    </SteadyVersion>
  );
}

function TabLabel({ focused, title }: { focused: boolean; title: string }) {
  return (
    <View style={styles.label}>
      <DSText
        typo={focused ? "captionSmall_focus" : "captionSmall"}
        color={focused ? "hotTangerine" : "shadowBlack80"}
        numberOfLines={1}
        testID={`${testIds.bottomTab.tabLabel}-${title}`}
        style={{ fontSize: 10, lineHeight: 18 }}
      >
        {title}
      </DSText>
    </View>
  );
}

interface TabIconProps {
  focused: boolean;
  focusedIcon: IconName;
  unfocusedIcon: IconName;
}

function TabIcon({ focused, focusedIcon, unfocusedIcon }: TabIconProps) {
  return focused ? (
    <DSIcon name={focusedIcon} size={25} isFocusedNavigation />
  ) : (
    <DSIcon name={unfocusedIcon} size={25} color="shadowBlack80" />
  );
}

const styles = StyleSheet.create({
  // The tab's own padding would cut "Reservations" on small phones.
  label: { alignSelf: "stretch", alignItems: "center", marginHorizontal: -8 },
});
