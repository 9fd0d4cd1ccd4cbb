export const OTP_LENGTH = 5;
export const PASSWORD_MIN_LENGTH = 8;
/** Maximum size of an image for upload, in bytes. */
export const MAX_IMAGE_SIZE = 5_000_000;
/** Milliseconds between updates of an open live blog. */
export const LIVE_BLOG_INTERVAL = 30_000;
/** Seconds before the end of an episode from which the episode counts as fully played. */
export const PLAYER_DURATION_OFFSET = 5;
/** Minimum duration of the splash screen. */
export const SPLASH_WAIT_MS = 2500;
/** Extra time that the splash screen waits for the session to be renewed. Then the app uses the saved session. */
export const SESSION_WAIT_MS = 3000;
