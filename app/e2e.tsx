import { Redirect } from "expo-router";

export default function E2EScreen() {
  return <Redirect href="/(onboarding)" />;
}
