import { useLocalSearchParams } from "expo-router";

import { WebPage } from "@/components/pages/WebPage";
import { useRemoteConfig } from "@/hooks";

import { getLegalAddress } from "./legalAddress";

/** Legal notice, privacy policy or terms, under the app's own header. */
export function ProfileLegalScreen() {
  const params = useLocalSearchParams<{ type?: string; uri?: string }>();
  return <WebPage address={getLegalAddress(params, useRemoteConfig())} />;
}
