/** The phone apps have their fonts built in: see "expo-font" in app.config.ts. */
export function addFonts() {}
