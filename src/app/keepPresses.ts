/** On phones a press belongs to the control on which it began; see `keepPresses.web.ts`. */
export const keepPresses = () => {};
