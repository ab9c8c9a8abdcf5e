/** How many checkout screens are open: a link back to the checkout goes straight there while one is. */
let mountedScreens = 0;

export function setTunnelScreenMounted(mounted: boolean): void {
  mountedScreens = Math.max(0, mountedScreens + (mounted ? 1 : -1));
}

export const isTunnelScreenMounted = (): boolean => mountedScreens > 0;
