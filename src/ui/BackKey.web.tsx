/** The browser's Back only moves between pages. */
export const BackKey = (_props: { onPress: () => void }) => null;
