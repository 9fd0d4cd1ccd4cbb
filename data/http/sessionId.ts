let sessionId = 0;

/** Returns a number that changes on login and logout, but not when the session cookie is renewed. */
export const getSessionId = () => sessionId;

/** Marks pending requests as belonging to the previous user. Call this on login and logout. */
export const incrementSessionId = () => void sessionId++;
