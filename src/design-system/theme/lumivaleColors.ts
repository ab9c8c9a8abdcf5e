/** Marks everything Lumivale. Not the theme's gradient of that name, whose colours differ. */
export const lumivaleColors = ["#6E87C5", "#DFC7E2", "#E1B6C2", "#CD9DC5", "#529BCF"] as const;
