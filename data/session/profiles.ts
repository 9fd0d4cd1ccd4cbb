import type { AxProfile, MemberAnswer, MemberProfile } from "../records/reader";
import { setSession } from "./session";

export const memberOf = (answer: MemberAnswer | undefined) => answer?.member ?? answer?.user;

/** Only a verified account is logged in. */
export const isVerified = (member: MemberProfile | undefined) =>
  Boolean(member?.id && (member["verification-status"] || member.verification_status));

/** Takes over who the member service says is reading. An answer that names nobody changes nothing. */
export function keepMember(answer: MemberAnswer | undefined) {
  const profile = memberOf(answer);
  if (profile?.id) setSession({ isLoggedIn: isVerified(profile), profile });
}

/** Takes over the profile backend's record of the reader. */
export const keepAxProfile = (axProfile: AxProfile) =>
  setSession({ isAXLoggedIn: Boolean(axProfile.user_id), axProfile });

export const fullName = ({ name, member, ...profile }: MemberProfile): string =>
  name || member?.name || [profile["first-name"], profile["last-name"]].filter(Boolean).join(" ");
