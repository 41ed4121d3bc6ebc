import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';

type Draw = (content: ReactNode) => void;

/** The open dialogs, the uppermost last. Each of the phone's dialogs covers all that lies in the page. */
let dialogs: Draw[] = [];
const listeners = new Set<() => void>();

function change(next: Draw[]) {
  dialogs = next;
  listeners.forEach((listener) => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The place in a dialog for what has to be seen over it. */
export function OverDialog() {
  const [content, draw] = useState<ReactNode>(null);
  useEffect(() => {
    change([...dialogs, draw]);
    return () => change(dialogs.filter((other) => other !== draw));
  }, []);
  return content;
}

/** Draws something over the page and whatever dialog is open. */
export const overDialogs = (content: ReactNode) => <OverDialogs content={content} />;

function OverDialogs({ content }: { content: ReactNode }) {
  const draw = useSyncExternalStore(subscribe, () => dialogs.at(-1));
  useEffect(() => draw?.(content), [draw, content]);
  useEffect(() => () => draw?.(null), [draw]);
  return draw ? null : content;
}
