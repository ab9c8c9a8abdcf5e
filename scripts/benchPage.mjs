/** The app in a browser, as the bench looks at it. */

export const CARD = '[data-testid="MAP_SEARCH_LIST_ITEM_CARD"]';

/** The app after its first launch, with the search's results on the screen, or what `flags` put in their place. */
export async function openApp({ browser, address }, { flags, first = CARD } = {}) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: "en-GB",
    hasTouch: true,
  });
  const page = await context.newPage();
  await page.addInitScript(prepare);
  if (flags) {
    await page.route("**/_dev/flags", async (route) => {
      const others = await (await route.fetch()).json();
      await route.fulfill({ json: { ...others, ...flags } });
    });
  }
  await page.goto(address);
  await page.waitForSelector(first);
  await page.waitForTimeout(2500);
  const close = () => context.close();
  const longestTask = (since = 0) =>
    page.evaluate((since) => {
      const tasks = window.longTasks.splice(0).filter(({ begin }) => begin >= since);
      return Math.max(0, ...tasks.map(({ duration }) => duration));
    }, since);
  return { page, close, longestTask };
}

/** Runs in the page, before the app. */
function prepare() {
  localStorage.setItem("hasDoneOnboarding", "true");
  const consent = { vendors: {}, hasDisplayedDidomiConsent: true };
  localStorage.setItem("didomiConsentStore", JSON.stringify({ state: consent, version: 0 }));

  window.longTasks = [];
  new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries()) {
      window.longTasks.push({ begin: startTime, duration: Math.round(duration) });
    }
  }).observe({ type: "longtask" });

  // When elements come and go that are there for a moment only.
  window.seen = {};
  document.addEventListener("DOMContentLoaded", () => {
    new MutationObserver(() => {
      for (const id of ["home-page", "home-skeleton"]) {
        const isThere = !!document.querySelector(`[data-testid="${id}"]`);
        const times = (window.seen[id] ??= {});
        if (isThere) times.from ??= performance.now();
        else if (times.from && !times.until) {
          times.until = Infinity;
          requestAnimationFrame(() => setTimeout(() => (times.until = performance.now())));
        }
      }
    }).observe(document.body, { childList: true, subtree: true });
  });

  // React tells a developer tool of every commit. Which components it has drawn is marked on their nodes.
  window.drawn = { isCounting: false, rows: 0, cards: 0, sections: 0 };
  const PERFORMED_WORK = 1;
  const isRow = (props) => props && "showLumivaleBanner" in props;
  const isCard = (props) => props && "hotel" in props && "index" in props && "isFavorite" in props;
  /** A block of the hotel page; the first holds photos and tabs, which move with the scroll. */
  const isSection = (props) => props && "measure" in props && "name" in props && props.name !== "header";
  // They arrive while the guest scrolls, and draw themselves.
  const isPicture = (props) => props && ("recyclingKey" in props || "tintColor" in props);
  function count(node, isInSection = false) {
    for (let child = node.child; child; child = child.sibling) {
      // A part of the tree that wasn't drawn is taken over as it is.
      if (child.flags & PERFORMED_WORK && typeof child.type === "function") {
        if (isRow(child.memoizedProps)) window.drawn.rows += 1;
        if (isCard(child.memoizedProps)) window.drawn.cards += 1;
        if (isInSection && !isPicture(child.memoizedProps)) window.drawn.sections += 1;
      }
      if (!child.alternate || child.child !== child.alternate.child)
        count(child, isInSection || isSection(child.memoizedProps));
    }
  }
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    checkDCE() {},
    onCommitFiberRoot: (_renderer, fiberRoot) => window.drawn.isCounting && count(fiberRoot.current),
    onPostCommitFiberRoot() {},
    onCommitFiberUnmount() {},
  };
}

export const changeSearch = (page, change) =>
  page.evaluate((change) => {
    const { useSearchParamStore } = window.zelmor;
    const { searchParams } = useSearchParamStore.getState();
    useSearchParamStore.setState({ searchParams: { ...searchParams, ...change } });
  }, change);

/** Runs in the page: the time of the frame that shows the first element found. */
export function whenDrawn(selector) {
  return new Promise((resolve) => {
    const look = () => {
      if (!document.querySelector(selector)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    };
    const observer = new MutationObserver(look);
    observer.observe(document.body, { childList: true, subtree: true });
    look();
  });
}

/** Runs in the page: the time of the frame that shows another text in the first element found. */
export function whenChanged(selector) {
  const getText = () => document.querySelector(selector)?.textContent;
  const before = getText();
  return new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (getText() === before) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    });
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  });
}

/** Seeded accounts have one password. */
export async function logIn(page, address, email) {
  await page.goto(`${address}/profile/login`);
  await page.getByTestId("PROFILE_LOGIN_EMAIL_INPUT").fill(email);
  await page.getByTestId("PROFILE_LOGIN_PASSWORD_INPUT").fill("Daytime2026");
  await page.getByTestId("PROFILE_LOGIN_SUBMIT_BTN").click();
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
}
