import type { Language } from "../../../i18n/languages";
import { stories } from "../../content/stories";
import type { SandboxState } from "../../sandboxState";
import type { Routes } from "../../server/service";
import { createPageHandler } from "./pages";

interface Newsletter {
  title: string;
  greeting: string;
  closing: string;
}

const newsletters: Readonly<Record<Language, Newsletter>> = {
  en: {
    title: "Kesto Digest",
    greeting:
      "Good morning. It rained on the day we closed this letter, so the desk stayed in and read everything twice. These are the stories we kept talking about.",
    closing:
      "That’s the week. Write back if a story made you think of one we should tell: an editor reads every answer.",
  },
  hi: {
    title: "हफ्ते की चिट्ठी",
    greeting: "नमस्ते! इस हफ्ते डेस्क पर चाय कम और बहस ज्यादा हुई। ये वे खबरें हैं, जिन पर हम देर तक बात करते रहे।",
    closing: "इस हफ्ते इतना ही। कोई खबर पढ़कर अपने आस-पास की कोई बात याद आए, तो हमें लिखें। हर चिट्ठी पढ़ी जाती है।",
  },
};

const isHindi = ({ id }: { id: string }) => id.startsWith("hindi-");

/** The latest issue of each newsletter. */
export const newsletterPages = ({ settings }: SandboxState): Routes => {
  const createIssue = (language: Language) => {
    const { title, greeting, closing } = newsletters[language];
    const selectedStories = stories.filter((story) => isHindi(story) === (language === "hi")).slice(0, 4);
    const renderedStories = selectedStories.map(
      ({ headline, subheadline, url, ...story }, i) =>
        `${i ? "" : `<img src="${settings.S3_BASE_URL}${story["hero-image-s3-key"]}" alt="">`}
<h2><a href="${url}">${headline}</a></h2><p>${subheadline ?? ""}</p>`,
    );
    return createPageHandler(title, `<p>${greeting}</p>${renderedStories.join("")}<p>${closing}</p>`, language);
  };
  return {
    "GET /newsletter/kesto-digest/latest": createIssue("en"),
    "GET /newsletter/hafte-ki-chitthi/latest": createIssue("hi"),
  };
};
