/** What the controls outside the app do: on the lock screen, in a notification, on a keyboard. All in seconds. */
export const TRACK_PLAYER_CONTROLS_OPTS = { forwardJumpInterval: 30, backwardJumpInterval: 15 } as const;
