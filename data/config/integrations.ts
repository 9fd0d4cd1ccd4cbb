/** Ids of the services for which the member service issues tokens. */
export const ACCESS_TYPE_INTEGRATION_ID = 4;
export const AX_INTEGRATION_ID_FOR_QT = 4;
