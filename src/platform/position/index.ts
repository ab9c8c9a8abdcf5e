import type { DevicePosition, Position, PositionPermission } from "./types";

const PERMISSIONS: Record<PermissionState, PositionPermission> = {
  granted: "granted",
  denied: "denied",
  prompt: "undetermined",
};

/** Devices remember where they were; browsers keep that to themselves. */
let lastKnown: { position: DevicePosition; at: number } | undefined;

function readPosition(options?: PositionOptions): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => {
        const position = { latitude: coords.latitude, longitude: coords.longitude };
        lastKnown = { position, at: Date.now() };
        resolve(position);
      },
      (error) => reject(new Error(`No position: ${error.message}`)),
      options,
    );
  });
}

async function getPermission(): Promise<PositionPermission> {
  if (!navigator.geolocation) return "denied";
  const { state } = await navigator.permissions.query({ name: "geolocation" });
  return PERMISSIONS[state];
}

export const position: Position = {
  getPermission,
  isNextRefusalFinal: async () => false,
  async requestPermission() {
    const permission = await getPermission();
    if (permission !== "undetermined") return permission;
    // A browser asks the guest only when the page wants a position; whether one is found doesn't matter here.
    await readPosition({ maximumAge: Infinity }).catch(() => undefined);
    return getPermission();
  },
  isPrecise: async () => (await getPermission()) === "granted",
  getLastKnown: async (maxAge = Infinity) =>
    lastKnown && Date.now() - lastKnown.at <= maxAge ? lastKnown.position : undefined,
  getCurrent: () => readPosition(),
  switchOn: async () => {},
};
