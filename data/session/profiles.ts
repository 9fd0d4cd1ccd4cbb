import type { AxProfile, MemberResponse, MemberProfile } from "../records/user";
import { setSession } from "./session";

export const getMember = (response: MemberResponse | undefined) => response?.member ?? response?.user;

/** Users whose account isn't verified are treated as logged out. */
export const isVerified = (member: MemberProfile | undefined) =>
  Boolean(member?.id && (member["verification-status"] || member.verification_status));

/** Updates the session with the user that the response contains. Ignores responses without a user. */
export function setMember(response: MemberResponse | undefined) {
  const profile = getMember(response);
  if (profile?.id) setSession({ isLoggedIn: isVerified(profile), profile });
}

/** Updates the session with the user's record in the profile backend. */
export const setAxProfile = (axProfile: AxProfile) =>
  setSession({ isAXLoggedIn: Boolean(axProfile.user_id), axProfile });

export const getFullName = ({ name, member, ...profile }: MemberProfile): string =>
  name || member?.name || [profile["first-name"], profile["last-name"]].filter(Boolean).join(" ");
