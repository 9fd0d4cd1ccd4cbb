interface PushMessaging {
  /** Under which the messaging service reaches this device; null when it can't. */
  getToken(): Promise<string | null>;
}

/** The service's kit needs the outlet's account. Until it is installed, no device has a token. */
export const pushMessaging: PushMessaging = { getToken: async () => null };
