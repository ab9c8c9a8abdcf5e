export const isDevice = true;
export const osVersion = "15";
