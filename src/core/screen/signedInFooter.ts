/** Only browser pages have the footer that makes room for the keyboard. */
export function onTypingStart(_input?: { autoFocus?: boolean }) {}

export function onTypingEnd() {}

export function watchWindow() {}

export function onPageChange() {}
