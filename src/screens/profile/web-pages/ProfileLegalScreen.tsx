import { useLocalSearchParams } from "expo-router";

import { WebPage } from "@/components/pages/WebPage";
import { useRemoteConfig } from "@/hooks";

import { getLegalAddress, type ProfileLegalRouteParams } from "./legalAddress";

/** Legal notice, privacy policy or terms, under the app's own header. */
export function ProfileLegalScreen() {
  const params = useLocalSearchParams<ProfileLegalRouteParams>();
  return <WebPage address={getLegalAddress(params, useRemoteConfig())} />;
}
