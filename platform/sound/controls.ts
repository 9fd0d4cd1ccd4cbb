/** Seconds that the jump buttons skip, on the lock screen, in the notification and on keyboards. */
export const TRACK_PLAYER_CONTROLS_OPTS = { forwardJumpInterval: 30, backwardJumpInterval: 15 } as const;
