import { isLanguage, type Language } from "../../../i18n/languages";
import type { UserIdentity } from "../../accounts";
import { correspondents } from "../../content/follows/correspondents";
import { videoShows } from "../../content/follows/videoShows";
import { people } from "../../content/people";
import { englishSections, hindiSections } from "../../content/sections";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceRequest, type ServiceModule } from "../../server/service";
import { publicRoutes, authenticatedRoutes, filterByName, paginate, ApiError } from "./profileRoutes";

const topicTypes = ["author", "section", "show"];

/**
 * Creates a map with the followed topics of each user, by user id. Each topic is a string of its type and id, such as
 * "show 64f1c0a2b7d3e90011a40001".
 */
export const createFollowState = () => new Map<number, Set<string>>();

interface FollowableItem {
  id?: number | string;
  name: string;
}

const getAuthors = (language: Language): readonly FollowableItem[] => [
  ...people.map(({ record, hindiName }) => ({ id: record.id, name: language === "hi" ? hindiName : record.name })),
  ...correspondents.map(({ id, [language]: name }) => ({ id, name })),
];
const authors = { en: getAuthors("en"), hi: getAuthors("hi") };
const sections = { en: englishSections, hi: hindiSections };

function createRoutes(state: SandboxState) {
  const { follows: followsByUser } = state;

  const createListHandler =
    (topicType: "author" | "section", topicsByLanguage: Readonly<Record<Language, readonly FollowableItem[]>>) =>
    ({ query }: ServiceRequest, user: UserIdentity | null) => {
      const followedTopics = user && followsByUser.get(user.id);
      const allTopics = topicsByLanguage[isLanguage(query.lang) ? query.lang : "en"];
      const page = paginate(
        filterByName(allTopics, query, ({ name }) => name),
        query,
      );
      const items = page.items.map(({ id, name }) => ({
        [`${topicType}_id`]: id,
        name,
        is_followed: Boolean(followedTopics?.has(`${topicType} ${id}`)),
      }));
      return { data: { ...page, items } };
    };

  const topicListRoutes = publicRoutes(state, true, {
    "GET /api/notification/authors": createListHandler("author", authors),
    "GET /api/notification/sections": createListHandler("section", sections),
    "GET /api/notification/video": createListHandler("section", videoShows),
  });

  const followTopicRoute = authenticatedRoutes(state, false, {
    "POST /api/notification/follow": ({ body }, user) => {
      const payload = toPlainObject(body);
      const topicType = toText(payload.event_type);
      const id = topicTypes.includes(topicType) ? payload[`${topicType}_id`] : undefined;
      if (id === undefined || typeof payload.is_followed !== "boolean")
        throw new ApiError("event_type, its id and is_followed are required");
      const followedTopics = followsByUser.get(user.id) ?? new Set();
      if (payload.is_followed) followedTopics.add(`${topicType} ${id}`);
      else followedTopics.delete(`${topicType} ${id}`);
      followsByUser.set(user.id, followedTopics);
      return { data: { event_type: topicType, [`${topicType}_id`]: id, is_followed: payload.is_followed } };
    },
  });

  return { ...topicListRoutes, ...followTopicRoute };
}

/** Authors, sections and shows that users follow. */
export const follows: ServiceModule = { createRoutes };
