import { isLanguage, type Language } from "../../../i18n/languages";
import type { UserIdentity } from "../../accounts";
import { correspondents } from "../../content/follows/correspondents";
import { videoShows } from "../../content/follows/videoShows";
import { people } from "../../content/people";
import { englishSections, hindiSections } from "../../content/sections";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceRequest, type ServiceModule } from "../../server/service";
import { publicRoutes, authenticatedRoutes, filterByName, paginate, ApiError } from "./profileRoutes";

const followableTypes = ["author", "section", "show"];

/**
 * Creates a map with the items that each user follows, by user id. Each item is a string of its type and id, such as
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
    (itemType: "author" | "section", itemsByLanguage: Readonly<Record<Language, readonly FollowableItem[]>>) =>
    ({ query }: ServiceRequest, user: UserIdentity | null) => {
      const followedItems = user && followsByUser.get(user.id);
      const allItems = itemsByLanguage[isLanguage(query.lang) ? query.lang : "en"];
      const page = paginate(
        filterByName(allItems, query, ({ name }) => name),
        query,
      );
      const items = page.items.map(({ id, name }) => ({
        [`${itemType}_id`]: id,
        name,
        is_followed: Boolean(followedItems?.has(`${itemType} ${id}`)),
      }));
      return { data: { ...page, items } };
    };

  const itemListRoutes = publicRoutes(state, true, {
    "GET /api/notification/authors": createListHandler("author", authors),
    "GET /api/notification/sections": createListHandler("section", sections),
    "GET /api/notification/video": createListHandler("section", videoShows),
  });

  const followRoute = authenticatedRoutes(state, false, {
    "POST /api/notification/follow": ({ body }, user) => {
      const payload = toPlainObject(body);
      const itemType = toText(payload.event_type);
      const id = followableTypes.includes(itemType) ? payload[`${itemType}_id`] : undefined;
      if (id === undefined || typeof payload.is_followed !== "boolean")
        throw new ApiError("event_type, its id and is_followed are required");
      const followedItems = followsByUser.get(user.id) ?? new Set();
      if (payload.is_followed) followedItems.add(`${itemType} ${id}`);
      else followedItems.delete(`${itemType} ${id}`);
      followsByUser.set(user.id, followedItems);
      return { data: { event_type: itemType, [`${itemType}_id`]: id, is_followed: payload.is_followed } };
    },
  });

  return { ...itemListRoutes, ...followRoute };
}

/** Authors, sections and shows that users follow. */
export const followsModule: ServiceModule = { createRoutes };
