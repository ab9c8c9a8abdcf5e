import { networkStatus } from ".";

/**
 * Waits for a connection, at once where there is one and `longest` milliseconds at most. Tells whether the device reports
 * one.
 */
export async function untilConnected(longest: number): Promise<boolean> {
  let end = () => {};
  const isConnected = await new Promise<boolean>((resolve) => {
    const timer = setTimeout(() => resolve(false), longest);
    const unsubscribe = networkStatus.subscribe((report) => {
      if (report.isConnected !== false) resolve(true);
    });
    end = () => {
      clearTimeout(timer);
      unsubscribe();
    };
  });
  end();
  return isConnected;
}
