export const preventAutoHideAsync = async () => true;
export const hideAsync = jest.fn();
