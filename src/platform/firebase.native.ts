import { getApps } from "@react-native-firebase/app";

/** A build without Google's services files has no Firebase app, and every call to its kits would throw. */
export const hasFirebase = () => getApps().length > 0;
