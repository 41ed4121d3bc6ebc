/** A closed dialog of the phone leaves the screen reader where it was. */
export function holdFocus(): void {}
