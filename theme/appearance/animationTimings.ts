// Public API for callers outside the app. The app's own screens use `useMotionOff` instead.

/** Additional props for dialogs and sheets while reduced motion is on. */
export const disableAnimation = { animationInTiming: 1, animationOutTiming: 1 };

const instantTiming = { timing: { duration: -10 } };
export const disableModalizeAnimation = { openAnimationConfig: instantTiming, closeAnimationConfig: instantTiming };
