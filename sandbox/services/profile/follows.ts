import { isLanguage, type Language } from "../../../i18n/languages";
import type { TokenUser } from "../../accounts";
import { correspondents } from "../../content/follows/correspondents";
import { videoShows } from "../../content/follows/videoShows";
import { people } from "../../content/people";
import { englishSections, hindiSections } from "../../content/sections";
import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type Call, type ServiceModule } from "../../server/service";
import { publicRoutes, authenticatedRoutes, filterByName, paginate, ApiError } from "./profileRoutes";

const topics = ["author", "section", "show"];

/** By the reader's id, each as its topic and id: "show 64f1c0a2b7d3e90011a40001". */
export const createFollows = () => new Map<number, Set<string>>();

interface Entry {
  id?: number | string;
  name: string;
}

const getAuthors = (language: Language): readonly Entry[] => [
  ...people.map(({ record, hindiName }) => ({ id: record.id, name: language === "hi" ? hindiName : record.name })),
  ...correspondents.map(({ id, [language]: name }) => ({ id, name })),
];
const authors = { en: getAuthors("en"), hi: getAuthors("hi") };
const sections = { en: englishSections, hi: hindiSections };

function createRoutes(state: SandboxState) {
  const { follows: followed } = state;

  const listOf =
    (topic: "author" | "section", lists: Readonly<Record<Language, readonly Entry[]>>) =>
    ({ query }: Call, reader: TokenUser | null) => {
      const mine = reader && followed.get(reader.id);
      const list = lists[isLanguage(query.lang) ? query.lang : "en"];
      const page = paginate(
        filterByName(list, query, ({ name }) => name),
        query,
      );
      const items = page.items.map(({ id, name }) => ({
        [`${topic}_id`]: id,
        name,
        is_followed: Boolean(mine?.has(`${topic} ${id}`)),
      }));
      return { data: { ...page, items } };
    };

  const lists = publicRoutes(state, true, {
    "GET /api/notification/authors": listOf("author", authors),
    "GET /api/notification/sections": listOf("section", sections),
    "GET /api/notification/video": listOf("section", videoShows),
  });

  const follow = authenticatedRoutes(state, false, {
    "POST /api/notification/follow": ({ body }, reader) => {
      const sent = toPlainObject(body);
      const topic = toText(sent.event_type);
      const id = topics.includes(topic) ? sent[`${topic}_id`] : undefined;
      if (id === undefined || typeof sent.is_followed !== "boolean") throw new ApiError("Whom to follow is missing");
      const mine = followed.get(reader.id) ?? new Set();
      if (sent.is_followed) mine.add(`${topic} ${id}`);
      else mine.delete(`${topic} ${id}`);
      followed.set(reader.id, mine);
      return { data: { event_type: topic, [`${topic}_id`]: id, is_followed: sent.is_followed } };
    },
  });

  return { ...lists, ...follow };
}

/** Whose news a reader wants to hear of. */
export const follows: ServiceModule = { createRoutes };
