/** What the page of a real browser has and the tests' page lacks. */
if (typeof window !== "undefined" && !window.matchMedia) {
  window.matchMedia = (query) => ({
    matches: false,
    media: query,
    addEventListener() {},
    removeEventListener() {},
  });
}

globalThis.AbortSignal.timeout ??= (milliseconds) => {
  const controller = new AbortController();
  setTimeout(() => controller.abort(), milliseconds);
  return controller.signal;
};

// A guest who lets app analytics collect, as most tests want to see what it is told.
globalThis.localStorage?.setItem("app-analytics/collects", "yes");
