import type { EndpointKey } from "../endpoints";
import type { CmsCollection } from "../records/collection";
import type { AxProfile, MemberProfile } from "../records/reader";
import type { CmsAuthor, CmsStory } from "../records/story";

type Member = MemberProfile & { user?: MemberProfile };

/** What the keys' slices hold, as far as the app reads it. A key that is not here holds something unknown. */
interface Payloads {
  GET_USER_PROFILE_API: Member;
  GET_COLLECTION_DETAIL_API: CmsCollection;
  GET_COLLECTION_LIST_API: CmsCollection;
  GET_AUTHOR_COLLECTION_API: CmsCollection;
  GET_STORY_DETAIL_API: CmsStory;
  GET_STORY_DETAIL_BY_SLUG_API: CmsStory;
  GET_RELATED_STORIES_API: readonly CmsStory[];
  GET_AUTHOR_DETAIL_API: CmsAuthor;
  GET_AUTHOR_LIST_API: readonly CmsAuthor[];
  CREATE_AX_USER_PROFILE_API: AxProfile;
  GET_AX_USER_PROFILE_API: AxProfile;
}

export type PayloadOf<Key extends EndpointKey> = Key extends keyof Payloads ? Payloads[Key] : unknown;
