/** Seconds that the jump buttons of the audio player skip, on the lock screen, in the notification and on keyboards. */
export const TRACK_PLAYER_CONTROLS_OPTS = { forwardJumpInterval: 30, backwardJumpInterval: 15 } as const;
