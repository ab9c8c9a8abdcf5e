import { useNavigation, useRouter } from "expo-router";

import { logProfileLoginForgotPassword } from "@/analytics/events/catalogue";

import { leaveProfile } from "../leaveProfile";
import { Login } from "./Login";

export function ProfileLoginScreen() {
  const router = useRouter();
  const navigation = useNavigation();

  return (
    <Login
      onSuccess={() => {
        // A guest who went elsewhere while the answer was on its way stays there.
        if (navigation.isFocused()) leaveProfile(navigation);
      }}
      onForgotPassword={() => {
        logProfileLoginForgotPassword();
        router.navigate("/profile/forgotPassword");
      }}
    />
  );
}
