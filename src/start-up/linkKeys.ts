/**
 * The Enter key on links. React Native's browser layer leaves it to the browser, which follows only links that have an
 * address; those of the app have none.
 */
document.addEventListener(
  "keydown",
  ({ key, repeat, target }) => {
    if (key !== "Enter" || repeat || !(target instanceof HTMLElement)) return;
    if (target.getAttribute("role") === "link" && !target.hasAttribute("href")) target.click();
  },
  { capture: true },
);
