import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';

type Draw = (content: ReactNode) => void;

/** The open dialogs, the topmost last. On phones, each of them covers the whole page. */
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

/** Where a dialog renders what must be visible above it. */
export function OverDialog() {
  const [content, draw] = useState<ReactNode>(null);
  useEffect(() => {
    change([...dialogs, draw]);
    return () => change(dialogs.filter((other) => other !== draw));
  }, []);
  return content;
}

/** Renders something above the page and any open dialog. */
export const overDialogs = (content: ReactNode) => <OverDialogs content={content} />;

function OverDialogs({ content }: { content: ReactNode }) {
  const draw = useSyncExternalStore(subscribe, () => dialogs.at(-1));
  useEffect(() => draw?.(content), [draw, content]);
  useEffect(() => () => draw?.(null), [draw]);
  return draw ? null : content;
}
