import { permission } from "../permission";

export { permission as getPermissionsAsync, permission as requestPermissionsAsync };
export const getDevicePushTokenAsync = async () => ({ type: "ios", data: "token" });
export const setNotificationChannelAsync = async () => null;
export const AndroidImportance = { DEFAULT: 3, HIGH: 4 };
export const IosAuthorizationStatus = { PROVISIONAL: 3, EPHEMERAL: 4 };
