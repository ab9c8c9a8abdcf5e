import { Asset } from "expo-asset";

import { fontFiles } from "./fontFiles";
import { colors } from "./tokens";

/** What the page of a browser needs before anything is drawn. The page that tests draw in has no fonts. */
export function prepareBrowserPage(): void {
  if (typeof FontFace === "undefined") return;
  declareFonts();
  showKeyboardFocus();
}

/** The browser then loads the file that fits a text's family and weight. */
function declareFonts(): void {
  for (const { family, weight, file } of fontFiles) {
    const source = `url("${Asset.fromModule(file).uri}")`;
    document.fonts.add(new FontFace(family, source, { weight: String(weight), display: "block" }));
  }
}

/** The browser's own thin line can't be told from the border of an outlined button. */
function showKeyboardFocus(): void {
  const style = document.createElement("style");
  // Without weight of its own, so that elements which show their focus otherwise can switch it off.
  style.textContent = `:where(:focus-visible) { outline: 2px solid ${colors.purpleDawn}; outline-offset: 2px }`;
  document.head.prepend(style);
}
