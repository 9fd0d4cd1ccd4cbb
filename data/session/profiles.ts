import type { AxProfile, MemberResponse, MemberProfile } from "../records/user";
import { setSession } from "./session";

export const getMember = (response: MemberResponse | undefined) => response?.member ?? response?.user;

/** Returns whether the user's account is verified. Users with an unverified account are treated as logged out. */
export const isVerified = (profile: MemberProfile | undefined) =>
  Boolean(profile?.id && (profile["verification-status"] || profile.verification_status));

/** Updates the session with the user that the response contains. Ignores responses without a user. */
export function setMember(response: MemberResponse | undefined) {
  const profile = getMember(response);
  if (profile?.id) setSession({ isLoggedIn: isVerified(profile), profile });
}

/** Updates the session with the user's profile from the profile backend ("AX"). */
export const setAxProfile = (axProfile: AxProfile) =>
  setSession({ isAXLoggedIn: Boolean(axProfile.user_id), axProfile });

export const getFullName = ({ name, member, ...profile }: MemberProfile): string =>
  name || member?.name || [profile["first-name"], profile["last-name"]].filter(Boolean).join(" ");
