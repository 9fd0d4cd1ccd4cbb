import { ACCESS_TYPE_INTEGRATION_ID } from "../config/integrations";
import { AUTH_BASE_URL } from "../config/settings";
import type { MemberResponse } from "../records/user";
import { createUrlBuilder, type PathValue } from "./encodePathSegment";
import { defineEndpoints, declareType } from "./endpoint";

const buildApiUrl = createUrlBuilder(`${AUTH_BASE_URL}/api/auth/v1/`);

/** Endpoints for sign-up, login, one-time codes, the session cookie and the tokens for the other services. */
export const memberService = defineEndpoints({
  REGISTER_API: { method: "POST", url: buildApiUrl`signup`, responseDataKey: "data", returnsUser: true },
  LOGIN_API: { method: "POST", url: buildApiUrl`login`, responseDataKey: "data", returnsUser: true },
  SOCIAL_AUTH_LOGIN_API: {
    method: "POST",
    url: ({ provider }: { provider: "google" | "facebook" | "apple" }) => buildApiUrl`login/${provider}`,
    responseDataKey: "data",
    returnsUser: true,
    responseDataType: declareType<MemberResponse>(),
  },
  SEND_OTP_API: { method: "POST", url: buildApiUrl`users/send-otp`, responseDataKey: "data" },
  VERIFY_OTP_API: {
    method: "POST",
    url: buildApiUrl`users/update-with-otp`,
    responseDataKey: "data",
    returnsUser: true,
    responseDataType: declareType<MemberResponse>(),
  },
  RESET_PASSWORD_API: { method: "POST", url: buildApiUrl`users/reset-password`, responseDataKey: "data" },
  LOGOUT_API: { method: "GET", url: buildApiUrl`logout`, responseDataKey: "data" },
  DELETE_QT_USER_API: { method: "DELETE", url: buildApiUrl`users/me`, responseDataKey: "data" },
  UPDATE_USER_PROFILE_API: {
    method: "POST",
    url: buildApiUrl`users/profile`,
    keepOnLogout: true,
    isPersonal: true,
    responseDataType: declareType<MemberResponse>(),
  },
  GET_AMBRIX_BRIDGE_KEEPER_ACCESS_TOKEN_API: {
    method: "GET",
    url: ({ integrationId }: { integrationId: PathValue }) => buildApiUrl`access-token/integrations/${integrationId}`,
  },
  GET_ACCESS_TYPE_BRIDGE_KEEPER_ACCESS_TOKEN_API: {
    method: "GET",
    url: buildApiUrl`access-token/integrations/${ACCESS_TYPE_INTEGRATION_ID}`,
  },
  GET_APPLE_LOGIN_VALDATE_URL_API: { method: "GET", url: ({ url }: { url: string }) => url },
});
