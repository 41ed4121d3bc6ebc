/** Only the browser has the footer that makes room for the on-screen keyboard. */
export function onTypingStart(_input?: { autoFocus?: boolean }) {}

export function onTypingEnd() {}

export function watchWindow() {}

export function onPageChange() {}
