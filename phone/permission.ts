import type { PermissionResponse, PermissionStatus } from "expo";

/** Given, as every kit of Expo says it. */
export const permission = async (): Promise<PermissionResponse> => ({
  status: "granted" as PermissionStatus,
  granted: true,
  canAskAgain: true,
  expires: "never",
});
