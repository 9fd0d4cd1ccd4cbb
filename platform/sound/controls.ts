/** Seconds that the audio player's jump buttons skip, in the app and in the system's media controls. */
export const TRACK_PLAYER_CONTROLS_OPTS = { forwardJumpInterval: 30, backwardJumpInterval: 15 } as const;
