import type { ViewStyle } from 'react-native';

// On phones, headers and tab bars stay in place by themselves; see `stickyStyles.web.ts`.

export const stickyHeaderStyle = (): ViewStyle => ({});

export const stickyFooterStyle = (): ViewStyle => ({});
