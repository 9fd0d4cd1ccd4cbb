import type { AxProfile, MemberResponse, MemberProfile } from "../records/user";
import { setSession } from "./session";

export const getMember = (response: MemberResponse | undefined) => response?.member ?? response?.user;

/** Only a verified account is logged in. */
export const isVerified = (member: MemberProfile | undefined) =>
  Boolean(member?.id && (member["verification-status"] || member.verification_status));

/** Takes over who the member service says is reading. An answer that names nobody changes nothing. */
export function setMember(response: MemberResponse | undefined) {
  const profile = getMember(response);
  if (profile?.id) setSession({ isLoggedIn: isVerified(profile), profile });
}

/** Takes over the profile backend's record of the reader. */
export const setAxProfile = (axProfile: AxProfile) =>
  setSession({ isAXLoggedIn: Boolean(axProfile.user_id), axProfile });

export const getFullName = ({ name, member, ...profile }: MemberProfile): string =>
  name || member?.name || [profile["first-name"], profile["last-name"]].filter(Boolean).join(" ");
