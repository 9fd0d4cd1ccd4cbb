import type { CmsStory } from "../../../data/records/story";
import { content } from "../../content";
import { webPage } from "../../server/answers";
import type { Call, Routes } from "../../server/service";
import type { World } from "../../world";
import { storyById } from "./collections";
import { page, style } from "./pages";

const gone = () =>
  webPage({ title: "Nothing here", style, body: "<h1>Nothing here</h1><p>This page was withdrawn, or never was.</p>" });

/** What can be read of a story without an account. */
const openCards = ({ access, cards = [] }: CmsStory) => (access === "public" ? cards : cards.slice(0, 1));

const markupOf = (story: CmsStory) =>
  openCards(story)
    .flatMap((card) => card["story-elements"] ?? [])
    .map(({ type, text = "" }) => (type === "title" ? `<h2>${text}</h2>` : text))
    .join("");

/** Pages of other sites that stories quote. */
const elsewhere: Routes = {
  "GET /elsewhere/the-potters-kiln": page(
    "The potter’s kiln",
    `<p>He keeps the reminders in a biscuit tin. When the tin is full, he says, the kiln is hot enough.</p>
<p>The paper is thick, and the power company prints on both sides. Forty cups take a year of it.</p>`,
  ),
  "GET /elsewhere/dak-ka-thaila": page(
    "डाकिए का थैला",
    `<p>चिट्ठियाँ कम हुईं तो थैला हल्का हुआ। हल्का थैला कंधे को अच्छा नहीं लगता, वे कहते हैं, इसलिए उसमें किताबें रख लीं।</p>
<p>जिस घर चिट्ठी आती है, उसे किताब भी मिलती है। अब लोग ख़ुद को चिट्ठी लिखने लगे हैं।</p>`,
    "hi",
  ),
};

const yearOf = ({ slug = "" }: CmsStory) => slug.split("/")[0];
const years = [...new Set(content.stories.map(yearOf))];

/** Stories as the outlet's website shows them, where links in other stories and shared addresses lead. */
export const storyPages = ({ settings }: World): Routes => {
  const storyPage = (call: Call) => {
    const story = storyById.get(call.params.id ?? "");
    if (!story) return gone();
    const picture = `<img src="${settings.S3_BASE_URL}${story["hero-image-s3-key"]}" alt="">`;
    const body = `<p>${story.subheadline ?? ""}</p>${picture}${markupOf(story)}`;
    return page(story.headline ?? "", body, story.id.startsWith("hindi-") ? "hi" : "en")();
  };
  return { ...Object.fromEntries(years.map((year) => [`GET /${year}/:section/:id`, storyPage])), ...elsewhere };
};
