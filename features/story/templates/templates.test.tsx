import { createRef, type ReactNode } from "react";

import type { CmsStory } from "../../../data/records/story";
import { testFollowsSettings } from "../../../theme/testing/testFollowsSettings";
import { RenderStoryTemplate } from ".";

const metadata = {
  content: "Which one?",
  attribution: "Basanti",
  "cta-title": "Read on",
  question: "<p>Which one?</p>",
  answer: "<p>That one</p>",
};
const elementTypes =
  "text title summary quote blockquote blurb bigfact image cta question answer q-and-a also-read attachment table".split(
    " ",
  );
const story: CmsStory = {
  id: "delta",
  access: "public",
  headline: "The river used to bring them land",
  subheadline: "Now it brings only water",
  sections: [{ id: 1, name: "Reports" }],
  authors: [{ id: 1, name: "Tarini" }],
  tags: [{ name: "Rivers", slug: "rivers" }],
  "last-published-at": "2020-03-05",
  "story-audio": { "s3-key": "delta.mp3" },
  "linked-stories": { sea: { id: "sea", headline: "The sea", sections: [{ id: 1, name: "Reports" }] } },
  cards: [
    {
      id: "a",
      "story-elements": [
        ...elementTypes.map((subtype) => ({
          id: subtype,
          type: "text",
          subtype,
          text: "<p>One <a href='https://a.test'>link</a></p><ul><li>Entry</li></ul>",
          metadata,
          url: "https://a.test/a.pdf",
          "file-name": "a.pdf",
          data: { content: "One,Two\nThree,Four" },
        })),
        {
          id: "sources",
          type: "text",
          subtype: "references",
          "story-elements": [{ id: "source", type: "text", metadata: { name: "Register", url: "https://a.test" } }],
        },
      ],
    },
  ],
};

const doNothing = () => undefined;

const props = {
  config: {},
  isPublicStory: true,
  isSubscribbedUser: false,
  isValidGiftStory: false,
  loader: false,
  isRefresh: false,
  getStoryDetail: doNothing,
  onScrollToComment: doNothing,
  cardRefs: new Map(),
  scrollViewRef: createRef<null>(),
  scrollContentRef: createRef<null>(),
  scrollOffset: { current: 0 },
  renderPage: (content: ReactNode) => content,
};

describe("text story", () => testFollowsSettings(<RenderStoryTemplate {...props} story={story} />));

describe("live blog", () => {
  const [card] = story.cards ?? [];
  const liveBlogCard = { ...card!, "story-elements": card?.["story-elements"]?.slice(0, 2) };
  const cards = [{ ...liveBlogCard, "card-added-at": "2020-03-05", metadata: { attributes: { "key-event": true } } }];
  testFollowsSettings(<RenderStoryTemplate {...props} story={{ ...story, cards, "story-template": "live-blog" }} />);
});

describe("live event", () => {
  const metadata = { "event-date": "Jan 04, 2999 18:30" };
  testFollowsSettings(
    <RenderStoryTemplate {...props} story={{ ...story, cards: [], "story-template": "live-qa", metadata }} />,
  );
});
