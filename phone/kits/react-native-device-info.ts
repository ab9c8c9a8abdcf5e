export const getTotalMemory = async () => 4e9;
export const getUsedMemory = async () => 1e9;

({ getTotalMemory, getUsedMemory }) satisfies Partial<typeof import("react-native-device-info")>;
