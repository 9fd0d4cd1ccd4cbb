interface KeyOptions {
  /** Kept in the phone's secure storage where there is one. */
  secret?: true;
  /** What takes it off the device besides the code that owns it. */
  clearedOn?: readonly ClearingEvent[];
}

/** A logout; the login of somebody else than last time; a change of the edition. */
export type ClearingEvent = "logout" | "userChange" | "edition";

const clearedOnLogout = { clearedOn: ["logout"] } as const;
const secret = { secret: true, clearedOn: ["logout"] } as const;
const clearedOnUserChange = { clearedOn: ["logout", "userChange"] } as const;
const permanent = {} as const;

/** Everything that the device remembers. A logout leaves the copies that the next start of the same reader needs. */
export const storedKeys = {
  // Who reads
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
  /** Payments of whoever read here, until they have what they paid for. A logout must not lose one. */
  purchases: permanent,
  "@firebase_user": permanent,
  "@firebase_context": permanent,

  // How the app looks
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

  // What the app did by itself, and when
  /** The reader went to the store for a newer version. */
  "@last_update_check_on": permanent,
  "@last_cache_clean_on": permanent,
  /** The month's invitation to subscribe or to give has had its turn. */
  lastTriggerDate: permanent,
  subNudgeLastTime: permanent,
  giftNudgeLastTime: permanent,

  // What was read and heard
  "@active_read": permanent,
  allMenuItems: permanent,
  saved_shows: clearedOnUserChange,
  recenty_read: clearedOnUserChange,
  user_summary: clearedOnLogout,
  recentStories: { clearedOn: ["userChange"] },
  podcast_shows: { clearedOn: ["edition", "userChange"] },
  podcast_episide: { clearedOn: ["edition", "userChange"] },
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
