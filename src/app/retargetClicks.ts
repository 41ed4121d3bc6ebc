/** Only browsers need this: phones already give a press to the control where it began. */
export const retargetClicks = () => {};
