interface KeyOptions {
  /** Kept in the phone's secure storage where there is one. */
  secret?: true;
  /** What takes it off the device besides the code that owns it. */
  clearedOn?: readonly ClearingEvent[];
}

/** A logout; the login of somebody else than last time; a change of the edition. */
export type ClearingEvent = "logout" | "userChange" | "edition";

const ofSession = { clearedOn: ["logout"] } as const;
const secret = { secret: true, clearedOn: ["logout"] } as const;
const ofUser = { clearedOn: ["logout", "userChange"] } as const;
const ofDevice = {} as const;

/** Everything that the device remembers. A logout leaves the copies that the next start of the same reader needs. */
export const storedKeys = {
  // Who reads
  cookie: secret,
  token: secret,
  accessTypeToken: secret,
  axIntegrationToken: ofSession,
  isLoggedIn: ofSession,
  isAXLoggedIn: ofSession,
  isSubscribbedUser: ofSession,
  profile: ofSession,
  axProfile: ofSession,
  userSubscription: ofSession,
  isSkipped: ofSession,
  onBoarded: ofDevice,
  accessAbleScreen: ofDevice,
  permissionPopupShown: ofDevice,
  lastReader: ofDevice,
  /** Payments of whoever read here, until they have what they paid for. A logout must not lose one. */
  purchases: ofDevice,
  "@firebase_user": ofDevice,
  "@firebase_context": ofDevice,

  // How the app looks
  theme: ofDevice,
  colorMode: ofDevice,
  accessColorMode: ofDevice,
  appMotion: ofDevice,
  appMotionSetting: ofDevice,
  fontStyle: ofDevice,
  globalFontSize: ofDevice,
  selectedFont: ofDevice,
  fontDetail: ofDevice,
  readermodefontDetail: ofDevice,
  currentProduct: ofDevice,
  APP_LANG: ofDevice,
  knownSettings: ofSession,

  // What the app did by itself, and when
  /** The reader went to the store for a newer version. */
  "@last_update_check_on": ofDevice,
  "@last_cache_clean_on": ofDevice,
  /** The month's invitation to subscribe or to give has had its turn. */
  lastTriggerDate: ofDevice,
  subNudgeLastTime: ofDevice,
  giftNudgeLastTime: ofDevice,

  // What was read and heard
  "@active_read": ofDevice,
  allMenuItems: ofDevice,
  saved_shows: ofUser,
  recenty_read: ofUser,
  user_summary: ofSession,
  recentStories: { clearedOn: ["userChange"] },
  podcast_shows: { clearedOn: ["edition", "userChange"] },
  podcast_episide: { clearedOn: ["edition", "userChange"] },
  podcast_history: { clearedOn: ["userChange"] },
  idsToData: ofDevice,
  downloadFolder: ofDevice,
  lastPlayedAudio: ofDevice,
  lastPlayedAudioMetadata: { clearedOn: ["userChange"] },
  untoldPlaces: { clearedOn: ["userChange"] },
  is_mini_player_open: ofDevice,
} as const satisfies Record<string, KeyOptions>;

export type StoredKey = keyof typeof storedKeys;

const entries = Object.entries(storedKeys) as readonly (readonly [StoredKey, KeyOptions])[];

export const secretKeys: readonly StoredKey[] = entries.filter(([, { secret: is }]) => is).map(([key]) => key);
export const getKeysClearedOn = (event: ClearingEvent): readonly StoredKey[] =>
  entries.filter(([, { clearedOn }]) => clearedOn?.includes(event)).map(([key]) => key);
