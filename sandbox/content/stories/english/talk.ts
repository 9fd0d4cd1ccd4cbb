/*
 * Builds four podcast episodes, a live question session and a pointer to work published elsewhere.
 * The episodes go through createPodcastStory, which fixes the template and section before it calls
 * createStory; the other two call createStory themselves and add metadata. Episode embeds take
 * their data from embeddedEpisodes by name, so it stays in the podcasts module. The helper is a
 * const arrow function, so it must stay above the first episode, which calls it at import.
 */
import { callToAction, podcastEmbed, text, title, video as film } from "../../builders/elements";
import { card, createStory, type StoryDraft } from "../../builders/story";
import { days, hours, formatIndianTime, sandboxStartTime } from "../../builders/time";
import { abel, gurveer, harish, jeevan, nooria, tarini } from "../../people";
import { embeddedEpisodes } from "../../podcasts";
import { culture, education, explained, justice, podcasts, politics } from "../../sections";
import { siteUrl } from "../../site";

/**
 * The type leaves out template and section, so a draft literal that sets either won't compile. The
 * two fixed values come after the spread, so they win even if a wider object carries its own past
 * the type check.
 */
const createPodcastStory = (draft: Omit<StoryDraft, "template" | "section">) =>
  createStory({ ...draft, template: "podcast", section: podcasts });

/**
 * The third card is a plain object because it carries attributes beside its elements, and the card
 * calls here pass elements alone. The attribute value is a list even for one entry. Each speaker's
 * turn is its own text element, with the name in bold.
 */
export const riverEpisode = createPodcastStory({
  id: "downstream-river-without-soil",
  headline: "Downstream: The river that stopped bringing soil",
  subheadline: "Tarini Velkar takes a boat, a bamboo pole and a recorder to the mouth of the Mahanadi.",
  authors: [tarini],
  tags: ["Rivers", "Podcasts", "Odisha"],
  publishedAgo: hours(8),
  picture: "podcast-river",
  caption: "Downstream, our series about what happens after the dam",
  cards: [
    card(
      podcastEmbed(embeddedEpisodes.riverWithoutSilt),
      text(`
        You can hear land being lost, if you sit still. It is a small sound, like somebody putting down a wet towel.
        In this episode we sit still, with Basanti Hatuar, who has moved house four times and the stove five.

        We also hear from the man who has measured the river’s mud with a brass bottle for thirty-four years, and from
        an engineer who once wrote a very good note.
      `),
    ),
    card(
      title("In this episode"),
      text(`
      <ul><li>03:15 – A bank gives way</li><li>11:40 – Tea with milk, tea without</li><li>24:05 –
      “Discuss”</li><li>31:30 – Eleven paces of new land</li></ul>
    `),
    ),
    {
      elements: [
        text("<b>Tarini Velkar:</b> Is that it? That sound?"),
        text("<b>Basanti Hatuar:</b> That was a small one. Wait."),
      ],
      attributes: { transcriptcard: ["Yes"] },
    },
  ],
});

/**
 * The helper has already taken the main section for podcasts, so the subject goes into
 * otherSections; riverEpisode leaves that out. The embed is the first element of the first card,
 * ahead of the prose, as in the other episodes.
 */
export const boothEpisode = createPodcastStory({
  id: "inked-finger-booth-for-one",
  headline: "Inked Finger: A polling booth for one voter",
  subheadline: "Five officials walk for two days so that one man can press a button. He is thinking of abstaining.",
  otherSections: [politics],
  authors: [gurveer],
  tags: ["Elections", "Podcasts", "Arunachal Pradesh"],
  publishedAgo: days(2.2),
  picture: "podcast-finger",
  caption: "Inked Finger, a show about the small print of democracy",
  cards: [
    card(
      podcastEmbed(embeddedEpisodes.boothAtTheTop),
      text(`
        The law says that no voter should have to go further than two kilometres. Tashi Norbukha lives thirty-nine
        from anyone. So the booth comes to him: a machine, a spare machine, a screen for secrecy from the yaks, and a
        presiding officer with a bad knee.

        Gurveer Mandhal went along. What do you talk about for two days with people who may not discuss politics?
        Soup, it turns out.
      `),
    ),
  ],
});

/**
 * This is the one draft here that sets isForSubscribers; the others leave it out instead of
 * passing false.
 */
export const judgeEpisode = createPodcastStory({
  id: "long-answer-judge-by-hand",
  headline: "The Long Answer: The judge who wrote every order by hand",
  subheadline: "She heard 21,000 cases and remembers the ones in which she was wrong. A conversation without a clock.",
  otherSections: [justice],
  authors: [nooria],
  tags: ["Courts", "Podcasts", "Interviews"],
  publishedAgo: days(5.5),
  isForSubscribers: true,
  picture: "podcast-faces",
  caption: "The Long Answer: one guest, one subject, no hurry",
  cards: [
    card(
      podcastEmbed(embeddedEpisodes.judgeWhoWrote),
      text(`
        Hemlata Vairagade retired from a district court with a callus on her middle finger and a trunk full of
        notebooks. “If you have to write <i>imprisonment for life</i> by hand,” she tells Nooria Basheen, “you have
        time to stop after <i>imprisonment</i>.”
      `),
    ),
    card(
      text(`
      They talk about bail, boredom, how to tell when a policeman is reciting, and the one apology she ever sent. The
      man wrote back.
    `),
    ),
  ],
});

/**
 * authors is a list, so a shared byline takes two entries. The 412 stands in both the subheadline
 * and the text, and has to be changed in both.
 */
export const registerEpisode = createPodcastStory({
  id: "loose-thread-missing-register",
  headline: "Loose Thread, part 1: The missing register",
  subheadline: "A school in Bihar has 412 pupils on paper. On the day we came, there was a goat.",
  otherSections: [education],
  authors: [jeevan, harish],
  tags: ["Investigations", "Podcasts", "Bihar"],
  publishedAgo: days(19),
  picture: "podcast-thread",
  caption: "Loose Thread: we pull, and see what comes",
  cards: [
    card(
      podcastEmbed(embeddedEpisodes.missingRegister),
      text(`
        It began with a cook. Every morning she was sent rice for 412 lunches, and every morning she cooked for
        nobody. She wrote to the education office to ask where she should put it. The office wrote back to say that
        the school had won an award.

        Over six episodes Jeevan Tirkale and Harish Dumrewal follow the rice.
      `),
    ),
  ],
});

/**
 * The event date is computed and not typed in: three days and two hours, 74 hours in all, are
 * added to sandboxStartTime, so the event stays ahead of the start time wherever that is set. The
 * sum relies on days and hours giving amounts in the unit that sandboxStartTime uses. It is
 * formatted before it goes into metadata, and the key needs its quotes because of the hyphen.
 */
export const protestQuestions = createStory({
  id: "ask-us-your-right-to-protest",
  template: "live-qa",
  headline: "Ask us live: what exactly are you allowed to do at a protest?",
  cardHeadline: "Live Q&A: your right to protest",
  subheadline: "Bring your questions about permits, phones, placards and what to say when somebody asks for your name.",
  section: politics,
  otherSections: [justice, explained],
  authors: [nooria, gurveer],
  tags: ["Protest", "Law", "Live"],
  publishedAgo: hours(40),
  picture: "protest-march",
  caption: "The placards are blank because the police had objected to the words. The photograph went round the country",
  metadata: { "event-date": formatIndianTime(sandboxStartTime + days(3) + hours(2)) },
  cards: [
    card(
      film("kstAskUs001"),
      text(`
        Can they make you unlock your phone? May you stand on a traffic island? Does a permit for “about two hundred”
        cover the two hundred and first? Nooria Basheen put herself through law school as a marshal at other people’s
        marches, and she will take your questions for an hour. Gurveer Mandhal will hold the clock.
      `),
    ),
    card(
      text(`
        Send a question in the comments below, or ask it live. We will not give advice on a case that is before a
        court. We will read out the best placard.
      `),
      callToAction("Our live hours are open to everybody because some readers pay for them."),
    ),
  ],
});

/**
 * The reference address is built on siteUrl, so it follows the site's own setting. The path brings
 * its own leading slash; a siteUrl that ended in one would give two.
 */
export const potterElsewhere = createStory({
  id: "elsewhere-the-potters-kiln",
  template: "news-elsewhere",
  headline: "Elsewhere: a potter who fires his kiln with unpaid bills",
  subheadline: "From a small magazine in Manipur, the best thing we read this week.",
  section: culture,
  authors: [abel],
  tags: ["Craft", "Manipur", "Elsewhere"],
  publishedAgo: days(1.9),
  picture: "potter",
  caption: "The wheel turns by foot. So, he says, does the economy",
  metadata: { "reference-url": `${siteUrl}/elsewhere/the-potters-kiln` },
  cards: [
    card(
      text(
        `Every Friday we point to one good piece of work that isn’t ours. This week: clay, debt and a very hot fire.`,
      ),
    ),
  ],
});
