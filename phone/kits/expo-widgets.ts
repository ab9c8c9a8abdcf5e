export const widgetsDirectory = "file:///widgets/";
export const createLiveActivity = () => ({ getInstances: () => [], start() {} });
