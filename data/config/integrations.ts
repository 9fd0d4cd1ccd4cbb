// The member service issues access tokens for other services. These ids tell it for which service. Both are 4.
/** Identifies the subscription platform in token requests to the member service. */
export const ACCESS_TYPE_INTEGRATION_ID = 4;
/** Identifies the profile backend ("AX") in token requests to the member service ("QT"). */
export const AX_INTEGRATION_ID_FOR_QT = 4;
