// For callers outside the app: no screen uses these. The app has `useMotionOff`.

/** For dialogs and sheets while the reader wants no motion: what they are given besides their own settings. */
export const disableAnimation = { animationInTiming: 1, animationOutTiming: 1 };

const atOnce = { timing: { duration: -10 } };
export const disableModalizeAnimation = { openAnimationConfig: atOnce, closeAnimationConfig: atOnce };
