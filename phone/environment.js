const ReactNativeEnvironment = require("@react-native/jest-preset/jest/react-native-env");

/** Node has these, the phones' script engine doesn't. */
const NOT_ON_PHONES = ["Buffer", "crypto", "BroadcastChannel", "MessageChannel", "MessagePort"];

/** In the morning every hotel still has something to book. */
const MORNING = new Date(2026, 5, 16, 9).getTime();

/**
 * What a phone's script finds around it, as far as it matters. The local back end runs outside, as it does in life:
 * the app reaches it by `backend.request` alone.
 */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    require("tsx/cjs");
    this.backend = await require("../backend/server.ts").createBackend({ now: () => new Date(MORNING) });
    const { global } = this;
    global.backend = { now: MORNING, request: (request) => this.backend.inject(request) };
    for (const name of NOT_ON_PHONES) delete global[name];
  }

  async teardown() {
    await this.backend?.close();
    await super.teardown();
  }
};
