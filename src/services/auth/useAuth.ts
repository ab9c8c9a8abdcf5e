import { useAuthStore } from "@/stores/useAuthStore";

import { login } from "./login";
import { logout } from "./logout";
import { setUserForLib } from "./setUserForLib";
import { update } from "./update";

/** The signed-in guest, and what can be done about it. Outside components, use the functions and the store. */
export function useAuth() {
  const isLoggedIn = useAuthStore((state) => state.isLoggedIn);
  const userData = useAuthStore((state) => state.data);
  return { login, update, logout, setUserForLib, userData, isLoggedIn };
}
