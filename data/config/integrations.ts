/** The integrations whose tokens the member service issues. */
export const ACCESS_TYPE_INTEGRATION_ID = 4;
export const AX_INTEGRATION_ID_FOR_QT = 4;
