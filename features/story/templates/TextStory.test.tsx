import { createRef } from "react";

import type { CmsStory } from "../../../data/records/story";
import { followsReader } from "../../../theme/testing/followsReader";
import { TextStory } from "./TextStory";

const metadata = { content: "Which one?", attribution: "Basanti", "cta-title": "Read on" };
const kinds = ["text", "title", "summary", "quote", "blockquote", "blurb", "bigfact", "image", "cta"];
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
  cards: [
    {
      id: "a",
      "story-elements": [
        ...kinds.map((subtype) => ({
          id: subtype,
          type: "text",
          subtype,
          text: "<p>One <a href='https://a.test'>link</a></p><ul><li>Entry</li></ul>",
          metadata,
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

const nothing = () => undefined;

followsReader(
  <TextStory
    story={story}
    config={{}}
    isPublicStory
    isSubscribbedUser={false}
    isValidGiftStory={false}
    loader={false}
    isRefresh={false}
    getStoryDetail={nothing}
    onScrollToComment={nothing}
    cardPlaces={new Map()}
    scrollViewRef={createRef()}
    pageRef={createRef()}
    scrolledTo={{ current: 0 }}
  />,
);
