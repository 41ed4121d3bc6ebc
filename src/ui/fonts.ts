/** Phone apps have the fonts built in; see "expo-font" in app.config.ts. */
export function addFonts() {}
