/** Seconds by which the jump buttons on the lock screen, in the notification and on keyboards seek. */
export const TRACK_PLAYER_CONTROLS_OPTS = { forwardJumpInterval: 30, backwardJumpInterval: 15 } as const;
