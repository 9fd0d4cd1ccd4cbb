interface KeyOptions {
  /** Stored in secure storage, if the platform has one. */
  secret?: true;
  /** Events that delete this key. */
  clearedOn?: readonly ClearingEvent[];
}

/** "userChange" is the login of another user than last time; "editionChange" a switch between English and Hindi. */
export type ClearingEvent = "logout" | "userChange" | "editionChange";

const clearedOnLogout = { clearedOn: ["logout"] } as const;
const secret = { secret: true, clearedOn: ["logout"] } as const;
const permanent = {} as const;

/** All keys in `deviceStorage`. Some user data outlasts a logout, in case the same user logs in again. */
export const storedKeys = {
  // User and session
  cookie: secret,
  token: secret,
  accessTypeToken: secret,
  axIntegrationToken: clearedOnLogout,
  isLoggedIn: clearedOnLogout,
  isAXLoggedIn: clearedOnLogout,
  isSubscribbedUser: clearedOnLogout,
  profile: clearedOnLogout,
  axProfile: clearedOnLogout,
  userSubscription: clearedOnLogout,
  isSkipped: clearedOnLogout,
  onBoarded: permanent,
  accessAbleScreen: permanent,
  permissionPopupShown: permanent,
  lastReader: permanent,
  /** Unfinished purchases of all users of this device. They must outlast a logout. */
  purchases: permanent,
  "@firebase_user": permanent,
  "@firebase_context": permanent,

  // Appearance
  theme: permanent,
  colorMode: permanent,
  accessColorMode: permanent,
  appMotion: permanent,
  appMotionSetting: permanent,
  fontStyle: permanent,
  globalFontSize: permanent,
  selectedFont: permanent,
  fontDetail: permanent,
  readermodefontDetail: permanent,
  currentProduct: permanent,
  APP_LANG: permanent,
  knownSettings: clearedOnLogout,

  // Nudges and maintenance
  /** Time at which the user last opened the app store for an update. */
  "@last_update_check_on": permanent,
  "@last_cache_clean_on": permanent,
  /** Time of the last monthly nudge. */
  lastTriggerDate: permanent,
  subNudgeLastTime: permanent,
  giftNudgeLastTime: permanent,

  // Stories and podcasts
  "@active_read": permanent,
  allMenuItems: permanent,
  saved_shows: { clearedOn: ["logout", "userChange"] },
  recenty_read: { clearedOn: ["logout", "userChange"] },
  user_summary: clearedOnLogout,
  recentStories: { clearedOn: ["userChange"] },
  podcast_shows: { clearedOn: ["editionChange", "userChange"] },
  podcast_episide: { clearedOn: ["editionChange", "userChange"] },
  podcast_history: { clearedOn: ["userChange"] },
  idsToData: permanent,
  downloadFolder: permanent,
  lastPlayedAudio: permanent,
  lastPlayedAudioMetadata: { clearedOn: ["userChange"] },
  untoldPlaces: { clearedOn: ["userChange"] },
  is_mini_player_open: permanent,
} as const satisfies Record<string, KeyOptions>;

export type StoredKey = keyof typeof storedKeys;

const entries = Object.entries(storedKeys) as readonly (readonly [StoredKey, KeyOptions])[];

export const secretKeys: readonly StoredKey[] = entries.filter(([, { secret: is }]) => is).map(([key]) => key);
export const getKeysClearedOn = (event: ClearingEvent): readonly StoredKey[] =>
  entries.filter(([, { clearedOn }]) => clearedOn?.includes(event)).map(([key]) => key);
