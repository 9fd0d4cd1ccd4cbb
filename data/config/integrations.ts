// The member service, which manages user accounts, issues tokens for other services. These are the ids of those
// services.
/** Id of the subscription platform. */
export const ACCESS_TYPE_INTEGRATION_ID = 4;
/** Id of the profile backend. */
export const AX_INTEGRATION_ID_FOR_QT = 4;
