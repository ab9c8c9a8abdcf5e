export const getTotalMemory = async () => 4e9;
export const getUsedMemory = async () => 1e9;
