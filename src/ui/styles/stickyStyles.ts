import type { ViewStyle } from 'react-native';

// The phone's headers and tab bars stay in place by themselves; see `stickyStyles.web.ts`.

export const stickyHeaderStyle = (): ViewStyle => ({});

export const stickyFooterStyle = (): ViewStyle => ({});
