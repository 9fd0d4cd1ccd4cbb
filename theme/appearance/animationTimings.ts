// For callers outside the app: no screen uses these. The app uses `useMotionOff`.

/** Additional props for dialogs and sheets while reduced motion is on. */
export const disableAnimation = { animationInTiming: 1, animationOutTiming: 1 };

const instantTiming = { timing: { duration: -10 } };
export const disableModalizeAnimation = { openAnimationConfig: instantTiming, closeAnimationConfig: instantTiming };
