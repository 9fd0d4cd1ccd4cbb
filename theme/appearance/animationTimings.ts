// Exported for code that builds on this app. The app itself uses `useMotionOff` instead.

/** Additional props for dialogs and sheets while reduced motion is on. */
export const disableAnimation = { animationInTiming: 1, animationOutTiming: 1 };

const instantTiming = { timing: { duration: -10 } };
export const disableModalizeAnimation = { openAnimationConfig: instantTiming, closeAnimationConfig: instantTiming };
