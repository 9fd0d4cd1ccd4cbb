import type { CmsStory } from "../../../data/records/story";
import { content } from "../../content";
import type { SandboxState } from "../../sandboxState";
import { notFoundPage, htmlResponse } from "../../server/responses";
import type { ServiceRequest, Routes } from "../../server/service";
import { storyById } from "./collections";
import { createPageHandler, pageStyle } from "./pages";

/** Returns the parts ("cards") of the story's text that are visible without a subscription. */
const getPublicCards = ({ access, cards = [] }: CmsStory) => (access === "public" ? cards : cards.slice(0, 1));

const renderCards = (story: CmsStory) =>
  getPublicCards(story)
    .flatMap((card) => card["story-elements"] ?? [])
    .map(({ type, text = "" }) => (type === "title" ? `<h2>${text}</h2>` : text))
    .join("");

const labels = {
  en: {
    menu: ["Front page", "Ground Reports", "Politics", "Environment", "Podcasts", "Subscribe"],
    share: "Share this story",
    support: "We carry no advertising. Readers pay for this newsroom.",
    join: "Become a subscriber",
    mostRead: "Most read today",
    newsletter: "The week in one letter",
    signUp: "Sign up",
    footer: ["About us", "Our funding", "Corrections", "Contact"],
  },
  hi: {
    menu: ["पहला पन्ना", "ग्राउंड रिपोर्ट", "राजनीति", "पर्यावरण", "पॉडकास्ट", "सब्सक्राइब करें"],
    share: "यह ख़बर शेयर करें",
    support: "हम विज्ञापन नहीं लेते। यह न्यूज़रूम पाठकों के पैसे से चलता है।",
    join: "सब्सक्राइबर बनें",
    mostRead: "आज सबसे ज़्यादा पढ़ी गईं",
    newsletter: "पूरा हफ़्ता एक चिट्ठी में",
    signUp: "साइन अप करें",
    footer: ["हमारे बारे में", "हमारा ख़र्च", "भूल सुधार", "संपर्क"],
  },
};
const renderLinks = (linkTexts: readonly string[]) =>
  linkTexts.map((linkText) => `<li><a href="/">${linkText}</a></li>`).join("");

const siteStyle = `${pageStyle}
  nav ul, footer ul { display: flex; flex-wrap: wrap; gap: .25rem 1rem; list-style: none; padding: 0; font: 15px/1.6 system-ui, "Noto Sans Devanagari" }
  aside { border: 1px solid #8884; padding: .25rem 1rem; margin: 1.5rem 0; font: 15px/1.6 system-ui, "Noto Sans Devanagari" }
  footer { border-top: 1px solid #8884; margin-top: 2rem } input { font: inherit; width: 100%; box-sizing: border-box; padding: .7rem }
`;

/** Renders a story with menus, banners and sidebars, which the app's reader mode has to remove. */
function renderStoryPage(story: CmsStory, imageUrl: string) {
  const language = story.id.startsWith("hindi-") ? "hi" : "en";
  const { menu, share, support, join, mostRead, newsletter, signUp, footer } = labels[language];
  const otherStories = content.stories.filter(
    ({ id }) => id !== story.id && id.startsWith("hindi-") === (language === "hi"),
  );
  const title = story.headline ?? "";
  return htmlResponse({
    title,
    style: siteStyle,
    language,
    body: `<header class="site-header"><nav class="menu"><ul>${renderLinks(menu)}</ul></nav></header>
<main><article><h1>${title}</h1><p>${story.subheadline ?? ""}</p><img src="${imageUrl}" alt=""/>
<aside class="share-tools"><p><a href="/share">${share}</a></p></aside>
${renderCards(story)}</article>
<aside class="promo banner"><p>${support}</p><p><a href="/subscription">${join}</a></p></aside>
<aside class="sidebar related"><h2>${mostRead}</h2><ul>${renderLinks(otherStories.slice(0, 5).map(({ headline = "" }) => headline))}</ul></aside>
<aside class="newsletter"><form><label>${newsletter}<input type="email" name="email"/></label><button>${signUp}</button></form></aside></main>
<footer class="site-footer"><ul>${renderLinks(footer)}</ul></footer>`,
  });
}

/** Articles on other websites, which sample stories link to. */
const externalStoryRoutes: Routes = {
  "GET /elsewhere/the-potters-kiln": createPageHandler(
    "The potter’s kiln",
    `<p>He keeps the reminders in a biscuit tin. When the tin is full, he says, the kiln is hot enough.</p>
<p>The paper is thick, and the power company prints on both sides. Forty cups take a year of it.</p>`,
  ),
  "GET /elsewhere/dak-ka-thaila": createPageHandler(
    "डाकिए का थैला",
    `<p>चिट्ठियाँ कम हुईं तो थैला हल्का हुआ। वे कहते हैं कि हल्का थैला कंधे को अच्छा नहीं लगता, इसलिए उसमें किताबें रख लीं।</p>
<p>जिस घर चिट्ठी आती है, उसे किताब भी मिलती है। अब लोग ख़ुद को चिट्ठी लिखने लगे हैं।</p>`,
    "hi",
  ),
};

const getYear = ({ slug = "" }: CmsStory) => slug.split("/")[0];
const years = [...new Set(content.stories.map(getYear))];

/** Story pages of the website. Links in stories and shared links open these pages. */
export const storyPages = ({ settings }: SandboxState): Routes => {
  const handleStoryPage = (request: ServiceRequest) => {
    const story = storyById.get(request.params.id ?? "");
    if (!story) return notFoundPage();
    return renderStoryPage(story, `${settings.S3_BASE_URL}${story["hero-image-s3-key"]}`);
  };
  return {
    ...Object.fromEntries(years.map((year) => [`GET /${year}/:section/:id`, handleStoryPage])),
    ...externalStoryRoutes,
  };
};
