// The member service issues access tokens for other services. Each token request contains one of these ids. The ids are
// the same at the moment, but each request uses its own constant.
/** Id in requests for a token of the subscription platform ("ACCESS_TYPE"). */
export const ACCESS_TYPE_INTEGRATION_ID = 4;
/** Id in requests for a token of the profile backend ("AX"). The member service ("QT") issues the token. */
export const AX_INTEGRATION_ID_FOR_QT = 4;
