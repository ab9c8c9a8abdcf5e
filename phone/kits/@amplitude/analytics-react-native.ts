const send = () => ({ promise: Promise.resolve() });

export class Identify {
  set = () => this;
  unset = () => this;
}
export { send as add, send as identify, send as init, send as track };
export const setUserId = () => {};
export const setOptOut = () => {};
export const reset = () => {};
export const getDeviceId = () => "device";
export const getSessionId = () => 1;
