import type { ComponentProps } from 'react';
import { PasswordField } from '#/ui/PasswordField';

/** Takes the four digits of an MPIN. */
export const MpinField = (props: ComponentProps<typeof PasswordField>) => (
  <PasswordField maxLength={4} keyboardType="number-pad" {...props} />
);
