/*
 * Password field preset to four characters and a number pad; props override.
 */
import type { ComponentProps } from 'react';
import { PasswordField } from '#/ui/PasswordField';

export const MpinField = (props: ComponentProps<typeof PasswordField>) => (
  <PasswordField maxLength={4} keyboardType="number-pad" {...props} />
);
