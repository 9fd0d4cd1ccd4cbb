let session = 0;

/** One number from a login to the end of its session, however often that is renewed meanwhile. */
export const getSessionId = () => session;

/** Somebody logs in or out: what is still on its way belongs to whoever was here until now. */
export const incrementSessionId = () => void session++;
