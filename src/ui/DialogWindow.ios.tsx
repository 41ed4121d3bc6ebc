import { createContext, use, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Modal, type ModalProps } from 'react-native';

interface Dialog {
  /** The dialog that contains this one. */
  outer?: Dialog;
}

/** Milliseconds; slightly longer than a dialog takes to fade out. */
const CLOSING_TIME = 500;

/** Dialogs that should be open or are still fading out, in order. */
let dialogs: readonly Dialog[] = [];
const listeners = new Set<() => void>();

function change(next: readonly Dialog[]) {
  dialogs = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function enter(dialog: Dialog) {
  change([...dialogs, dialog]);
  return () =>
    void setTimeout(() => {
      const place = dialogs.indexOf(dialog);
      change(dialogs.filter((_, index) => index !== place));
    }, CLOSING_TIME);
}

const liesIn = (dialog: Dialog, other: Dialog): boolean =>
  dialog.outer === other || (dialog.outer !== undefined && liesIn(dialog.outer, other));

/** A dialog may open if all open dialogs contain it. */
function hasTurn(dialog: Dialog) {
  const open: Dialog[] = [];
  let isOpen = false;
  for (const next of dialogs) {
    const opens = open.every((other) => liesIn(next, other));
    if (opens) open.push(next);
    // A dialog that is reopened while fading out is listed twice.
    if (next === dialog) isOpen = opens;
  }
  return isOpen;
}

const Outer = createContext<Dialog | undefined>(undefined);

/**
 * iOS silently drops a dialog that opens beside another one, or while one is fading out. So each
 * waits for the one before it.
 */
export function DialogWindow({ visible = true, children, ...props }: ModalProps) {
  const outer = use(Outer);
  const [dialog] = useState<Dialog>(() => ({ outer }));
  useLayoutEffect(() => (visible ? enter(dialog) : undefined), [visible, dialog]);
  const isShown = useSyncExternalStore(subscribe, () => Boolean(visible) && hasTurn(dialog));
  return (
    <Modal {...props} supportedOrientations={orientations} visible={isShown}>
      <Outer value={dialog}>{children}</Outer>
    </Modal>
  );
}

/** Without these, opening a dialog would force the phone into portrait. */
const orientations: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
];
