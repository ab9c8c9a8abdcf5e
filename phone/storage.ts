const values = new Map<string, string>();

export const getItem = async (key: string) => values.get(key) ?? null;
export const setItem = async (key: string, value: string) => void values.set(key, value);
export const removeItem = async (key: string) => void values.delete(key);
export const getAllKeys = async () => [...values.keys()];
