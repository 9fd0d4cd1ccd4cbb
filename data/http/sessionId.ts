let sessionId = 0;

/** Changes on login and logout, but not when the session cookie is renewed. */
export const getSessionId = () => sessionId;

/** Marks pending requests as belonging to the previous user. Call this on login and logout. */
export const incrementSessionId = () => void sessionId++;
