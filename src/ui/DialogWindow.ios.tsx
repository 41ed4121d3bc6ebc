import { createContext, use, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { Modal, type ModalProps } from 'react-native';

interface Dialog {
  /** The dialog in which it lies. */
  outer?: Dialog;
}

/** How long a dialog takes to fade away, and some more. */
const CLOSING_TIME = 500;

/** Those that are wanted, or still fade away, in their order. */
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

/** Each opens once those that are open are the ones in which it lies. */
function hasTurn(dialog: Dialog) {
  const open: Dialog[] = [];
  let isOpen = false;
  for (const next of dialogs) {
    const opens = open.every((other) => liesIn(next, other));
    if (opens) open.push(next);
    // One that is wanted again while it fades away stands there twice.
    if (next === dialog) isOpen = opens;
  }
  return isOpen;
}

const Outer = createContext<Dialog | undefined>(undefined);

/**
 * An iPhone drops a dialog that opens beside another one, or while one fades away, and tells nobody. So each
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

/** Without them, opening a dialog would turn the phone upright. */
const orientations: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
];
