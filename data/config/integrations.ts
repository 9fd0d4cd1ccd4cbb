// Ids of the services for which the member service issues access tokens.
/** Id of the subscription platform. */
export const ACCESS_TYPE_INTEGRATION_ID = 4;
/** Id of the profile backend. */
export const AX_INTEGRATION_ID_FOR_QT = 4;
