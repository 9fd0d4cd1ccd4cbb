/*
 * Builds three separate stories that share a main section and exports them one by one. None refers
 * to another, so one can be edited or removed without touching the rest, apart from imports that
 * would then be unused. In all three, element builders fill the cards, and createStory combines
 * the cards with the descriptive fields. The first two are reports made mainly of running text,
 * while the third is an interview built from question and answer pairs after an introduction. Ages
 * are given through hours and days as time gone by, not as calendar dates.
 */
import { answer, bigFact, blockquote, blurb, image, question, quote, text } from "../../builders/elements";
import { card, introduction, createStory } from "../../builders/story";
import { days, hours } from "../../builders/time";
import { kamakshi, lalsangi, tarini } from "../../people";
import { environment, groundReports } from "../../sections";

/**
 * The width of the beach is written twice, in the running text and in the bigFact below it, and
 * nothing links the two: 58 metres before the wall and 9 now, a loss of 49. Change both together.
 * The main section is a single value while otherSections is a list, and the main one is not
 * repeated in that list. The age may be a fraction, so days(1.3) stands for 31.2 hours. There is
 * no cardHeadline here, though glacierListener has one, so a story can be built without it.
 */
export const seaWall = createStory({
  id: "sea-wall-next-village",
  headline: "They built a wall against the sea. The sea went next door",
  subheadline: "Four kilometres of granite saved Poonthira’s houses. Then the beach at Kadalmukku began to leave.",
  summary: "On the Kerala coast, each wall is the next village’s flood.",
  section: environment,
  otherSections: [groundReports],
  authors: [tarini],
  tags: ["Coast", "Kerala", "Climate"],
  publishedAgo: days(1.3),
  picture: "sea-wall",
  caption: "High tide at the southern end of the wall, where the granite stops and somebody’s kitchen begins",
  cards: [
    card(
      text(`
        The wall ends at Treesa Anchuthara’s kitchen. It comes down the beach from the north, two metres high, a grey
        and sensible thing, and stops eleven steps short of her stove, where the money stopped.

        Waves that would have spread themselves over a beach now run along the granite looking for the way round. She
        is the way round. “It is like living at the end of a slide,” she says.
      `),
    ),
    card(
      text(`
        In Poonthira, behind the wall, they love it, and they are right to. The village had lost sixty houses in nine
        years. Since the wall it has lost none. The priest sleeps in the presbytery again. A woman showed us, with
        some pride, a damp patch that had dried.

        The sand is another matter. It used to travel down this coast on the current, a few lorry-loads a day, resting
        on each beach before it moved on. The wall has broken the chain. By the fishery cooperative’s own measuring
        rope, Kadalmukku’s beach was 58 metres wide before the wall was built. It is now nine.
      `),
      bigFact("58 metres to 9", "Width of Kadalmukku’s beach before the wall and three years after it"),
      quote("They have not stopped the sea. They have given it our address.", "Treesa Anchuthara, Kadalmukku"),
    ),
    card(
      text(`
        So Kadalmukku wants a wall. The application is in, with 1,140 signatures. Two kilometres further south, in
        Vellathura, they have heard about it, and have begun to collect signatures too.

        The engineer who drew the first wall would rather not draw the third. What works, Sabu Nechikkad says, is to
        leave room: move the first row of houses back, plant the dune, bring sand by barge every second year. It costs
        a little less than granite over twenty years. But it can’t be inaugurated. “Where would you put the plaque?”
      `),
    ),
  ],
});

/**
 * The text strings carry inline markup: the i tags set off the driver's message and the name of
 * the group, so a tag left open or a stray angle bracket would become part of the content. The
 * quotation marks inside the prose are typographic ones, which keeps them clear of the straight
 * quotes that delimit the blurb's string. That blurb repeats two sentences from the text just
 * above it word for word and has to follow any edit there. The count of no deaths is stated in the
 * summary and again in the last card, so those two must also agree.
 */
export const elephantSiding = createStory({
  id: "elephants-on-the-line",
  headline: "Ten drivers, one group chat and the herd that crosses at kilometre 141",
  subheadline: "The railway has sensors for elephants. The drivers on this line in Assam have each other.",
  summary: "No elephant has died on the curve since the drivers began to text.",
  section: environment,
  authors: [lalsangi],
  tags: ["Wildlife", "Railways", "Assam"],
  publishedAgo: hours(16),
  picture: "elephant-corridor",
  caption: "A mother and calf cross near the old tea siding. She comes first, stops on the far side, and counts",
  cards: [
    card(
      text(`
        The message came at 2.51 in the morning. It said: <i>Didi + 6 near 141, baby slow.</i>

        Forty kilometres up the line, at the controls of a goods train with 3,800 tonnes of cement behind him, Pranjal
        Hatimuria put the brake to the first notch. There was no signal against him and no order in force. There was a
        cow elephant called Didi, whom he had never met and thought of as a colleague.
      `),
    ),
    card(
      text(`
        The group is called <i>141 Good Night</i>. It has ten members, all of them drivers on this stretch, and one
        rule: no jokes after midnight. Whoever passes the curve says what he saw. Whoever comes next slows down, and
        loses six minutes.

        Six minutes are a serious matter. They go into a register, with a reason. For a year the drivers wrote “fog”.
        It was a very foggy year. Then a controller, Moonmi Baruti, looked up the weather, understood, and added a new
        reason to the list. It says “local traffic”.
      `),
      blurb("For a year the drivers wrote “fog”. It was a very foggy year."),
    ),
    card(
      text(`
        In the four years before the group began, eleven elephants were killed between kilometres 138 and 145. In the
        three since: none. The official warning system, with sensors along the track, arrives in its third phase.
        Kilometre 141 is in the fifth.

        The railway says it can’t comment on private messages, and that staff are not to use phones while driving. The
        drivers say that the assistant holds the phone. Everyone we spoke to, on both sides, asked us to write this
        down carefully, and then not to make too much of it.

        At 3.20 Hatimuria came round the curve at walking pace. There was nothing there but a smell, and a branch laid
        across the rail. He got down and moved it.
      `),
    ),
  ],
});

/**
 * The interview depends on the order of the arguments: a question stands directly before its
 * answer, and nothing but that position ties them together, so an element inserted between the two
 * would split the pair. The opening goes through introduction instead of card because it is the
 * reporter's own account, before the questions start. The blockquote sits at the head of its card,
 * outside the pairs, and picks up the fast-forwarding mentioned in the answer before it. The
 * headline is a quotation that doesn't say who is speaking, which cardHeadline makes up for. Of
 * the three stories here, this one alone sets hasNoImageSize.
 */
export const glacierListener = createStory({
  id: "glacier-listener",
  headline: "‘A healthy glacier mutters. This one has started to talk in whole sentences’",
  cardHeadline: "The woman who listens to a glacier",
  subheadline:
    "Dr Stanzin Yulmo has spent eleven summers with a microphone in the ice of Ladakh. She tells us what she hears, and why she no longer plays it to schoolchildren.",
  summary: "An interview about ice, patience and bad cassette recorders.",
  section: environment,
  authors: [kamakshi],
  tags: ["Glaciers", "Climate", "Ladakh", "Interviews"],
  publishedAgo: days(3),
  picture: "glacier",
  hasNoImageSize: true,
  caption: "The Nyerma ice, with the ridge on which Dr Yulmo’s camp used to stand. It is now a lake",
  cards: [
    introduction(
      text(`
        Stanzin Yulmo’s office is a former pantry, and it is full of ice that has been turned into sound. She studies
        glaciers through the noises they make. We talked there for three hours, with breaks for butter tea, and for
        one very loud crack.
      `),
    ),
    card(
      question("What does a glacier sound like?"),
      answer(`
        Like a house at night. Creaks, drips, somebody moving furniture upstairs. People expect thunder. Thunder is
        rare. Mostly it is an old person getting comfortable.
      `),
      question("How did you begin?"),
      answer(`
        By accident, and with a broken cassette recorder. I had gone up to measure the snout with a tape, like
        everybody else. I left the recorder on a rock overnight and forgot it. In the morning there were ninety
        minutes of wind, and under the wind there was a rhythm. I thought it was the machine. I went back with a
        better machine, and it was still there.

        It was water, under the ice, at a time of year when there shouldn’t have been any.
      `),
      question("What has changed since?"),
      answer(`
        The pauses. In my first summers there were hours with nothing on the tape. I used to fast-forward. Now there
        is no nothing. A healthy glacier mutters. This one has started to talk in whole sentences.
      `),
    ),
    card(
      blockquote(
        "I used to fast-forward through the silence. Now I keep it in a separate folder. I have four hours and ten minutes left.",
        "Dr Stanzin Yulmo",
      ),
      question("Can you warn people with it? There are villages below."),
      answer(`
        A little. Before the lake broke through three years ago the pitch went up for two days. I heard it in August.
        It had happened in June. The tapes come down on a horse. So now we have a wire, a solar panel and a boy called
        Rigzin, who is paid to listen for one hour at six in the morning. He has called the village twice. Once it was
        right.
      `),
      question("And the other time?"),
      answer(`
        A marmot. They moved everybody up the hill for a marmot. I was so afraid that they’d be angry. They had
        brought a lunch.
      `),
      question("You used to play the recordings in schools."),
      answer(`
        I stopped. A girl in class five asked me if it hurt. I gave her the scientific answer, that ice has no nerves.
        She was very polite about it. She said, “I meant you.”
      `),
    ),
    card(
      image("mountain-road", "The road to the camp. From the last bend it is a day’s walk, or two with batteries"),
      question("Will you go up again next summer?"),
      answer("Of course. You don’t stop visiting someone because they are ill."),
    ),
  ],
});
