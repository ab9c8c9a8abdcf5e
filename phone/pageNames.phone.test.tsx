import { act } from "@testing-library/react-native";
import { router, Stack, type Href } from "expo-router";
import { AccessibilityInfo, Platform } from "react-native";

import { GiftCardLayout } from "@/screens/giftcard/GiftCardLayout";
import { ProfileForgottenPasswordScreen } from "@/screens/profile/password/ProfileForgottenPasswordScreen";
import { ProfileLayout } from "@/screens/profile/ProfileLayout";
import { ProfileHowItWorksScreen } from "@/screens/profile/web-pages/ProfileHowItWorksScreen";
import { groupInStack } from "@/screens/ScreenBoundary";
import { AppProviders } from "@/start-up/AppProviders";

import { drawRoutes } from "./drawRoutes";

const Page = () => null;
const files: Record<string, () => React.ReactNode> = {
  "./_layout.tsx": () => (
    <AppProviders>
      <Stack screenLayout={groupInStack} />
    </AppProviders>
  ),
  "./index.tsx": Page,
  "./giftcard/_layout.tsx": GiftCardLayout,
  "./giftcard/index.tsx": Page,
  "./profile/_layout.tsx": ProfileLayout,
  "./profile/forgotPassword.tsx": ProfileForgottenPasswordScreen,
  "./profile/howItWorks.tsx": ProfileHowItWorksScreen,
  "./profile/contact.tsx": Page,
  "./profile/legal.tsx": Page,
  "./profile/resetPassword.tsx": Page,
};

const HOW = "Comment ça marche\u00a0?";
const PASSWORD = "Mot de passe oublié\u00a0?";

/** UIKit turns VoiceOver to a screen that opens; Android's fragments tell TalkBack nothing. */
test("a page says its name on Android, once, when it comes into sight", async () => {
  jest.useFakeTimers();
  const spoken = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls;
  const listen = async (go: () => void) => {
    await act(async () => go());
    await act(() => jest.advanceTimersByTimeAsync(1000));
    return spoken.splice(0).map(([text]) => text);
  };
  const open = (address: string) => router.push(address as Href);
  await drawRoutes(files);

  const heard = [
    await listen(() => open("/profile/howItWorks")),
    await listen(() => open("/profile/forgotPassword")),
    await listen(() => router.back()),
    // One over the other, as some links open them.
    await listen(() => ["/profile/howItWorks", "/profile/forgotPassword", "/giftcard"].forEach(open)),
    await listen(() => router.back()),
    await listen(() => router.back()),
  ];
  expect(heard).toEqual(
    Platform.OS === "android"
      ? [[HOW], [PASSWORD], [], ["Carte cadeau"], [PASSWORD], [HOW]]
      : heard.map(() => []),
  );
});
