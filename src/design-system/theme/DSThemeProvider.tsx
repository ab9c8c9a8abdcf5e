import { createContext, use, type ReactNode } from "react";

import { prepareBrowserPage } from "./browserPage";
import { colors, fonts, gradients, radius, shadows, spacing } from "./tokens";

prepareBrowserPage();

export const theme = { colors, fonts, gradients, radius, spacing, shadows };

export type Theme = typeof theme;

/** There is one theme: a component outside the provider draws with the same tokens. */
const ThemeContext = createContext<Theme>(theme);

export function DSThemeProvider({ children }: { children: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export function useTheme(): Theme {
  return use(ThemeContext);
}
