/** The browser's Back leads from page to page. */
export const BackKey = (_props: { onPress: () => void }) => null;
