export const OTP_LENGTH = 5;
export const PASSWORD_MIN_LENGTH = 8;
/** Bytes of a picked picture. */
export const MAX_IMAGE_SIZE = 5_000_000;
/** Milliseconds between two looks at a running live blog. */
export const LIVE_BLOG_INTERVAL = 30_000;
/** Seconds before its end from which an episode counts as heard. */
export const PLAYER_DURATION_OFFSET = 5;
/** Milliseconds that the splash shows before it decides where the reader starts. */
export const SPLASH_WAIT_MS = 2500;
/** Milliseconds that services get after that to know the reader again. Then what the phone remembers has to do. */
export const SESSION_WAIT_MS = 3000;
