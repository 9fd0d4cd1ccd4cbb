/*
 * Builds three live question hours, one about to begin, one under way and one weeks off. All use
 * the live-qa template and a single card that opens with a video. Their timing is expressed
 * relative to the sandbox, not to a calendar, so the three states hold whenever it is started. The
 * wording of each headline or subheadline depends on that offset and has to change with it.
 */
import { callToAction, text, video } from "../../builders/elements";
import { card, createStory } from "../../builders/story";
import { days, hours, formatIndianTime, minutes, sandboxStartTime } from "../../builders/time";
import { abel, jeevan, kamakshi } from "../../people";
import { culture, economy, health } from "../../sections";

/**
 * Timing comes from startsIn here, not from an event-date as in the other two. Three minutes is
 * what makes “Live in a moment” in cardHeadline true.
 */
export const payslipQuestions = createStory({
  id: "ask-us-your-payslip",
  template: "live-qa",
  headline: "Ask us live: what is that line on your payslip?",
  cardHeadline: "Live in a moment: your payslip, explained",
  subheadline:
    "Hold it up to the camera, with your thumb over the name. Jeevan Tirkale will tell you where the money goes.",
  section: economy,
  authors: [jeevan],
  tags: ["Work", "Money", "Live"],
  publishedAgo: hours(20),
  picture: "newsroom",
  caption: "The newsroom’s own payslips were laid out for practice. Three colleagues have since asked for a talk",
  startsIn: minutes(3),
  cards: [
    card(
      video("kstPayslip1"),
      text(`
        Provident fund, professional tax, “other deductions (2)”. Four out of five readers who wrote to us could not say
        what at least one line meant. The fifth was an accountant, and had two questions.
      `),
      callToAction("Our live hours are open to everybody because some readers pay for them."),
    ),
  ],
});

/**
 * Subtracting twelve minutes puts the start in the past, which “Live now” needs. As the session
 * lasts an hour, 48 minutes remain at sandboxStartTime. The sum is done on numbers first, then
 * formatted.
 */
export const feverQuestions = createStory({
  id: "ask-us-the-fever-hour",
  template: "live-qa",
  headline: "Live now: fevers, and when to stop looking them up",
  subheadline:
    "Kamakshi Perunal used to stand behind a hospital’s pharmacy counter. For an hour she stands there again.",
  section: health,
  authors: [kamakshi],
  tags: ["Health", "Live"],
  publishedAgo: days(1.2),
  picture: "hospital-corridor",
  caption: "The corridor outside the old pharmacy. The bench has been reserved for people who only have a question",
  metadata: { "event-date": formatIndianTime(sandboxStartTime - minutes(12)) },
  cards: [
    card(
      video("kstFever001"),
      text(`
        Bring the name of the tablet, not the colour. She will say what it is for, what it does not go with, and when to
        close the phone and see somebody. It is no consultation. It is what you would ask at the counter if there were no
        queue behind you.
      `),
    ),
  ],
});

/**
 * The 49 days are the “seven weeks” of the subheadline, 7 × 7, and the extra five hours shift the
 * time of day. Both are added to sandboxStartTime, so all three must be in the same unit.
 */
export const boatQuestions = createStory({
  id: "ask-us-how-to-name-a-boat",
  template: "live-qa",
  headline: "Ask us live: how do you name a boat?",
  subheadline: "Seven weeks from now, and worth the wait. Sherly Puthanthope will paint one while you argue.",
  section: culture,
  authors: [abel],
  tags: ["Coast", "Craft", "Live"],
  publishedAgo: days(2),
  picture: "fishing-boats",
  caption: "The boat in the middle has no name yet. It answers to whistling",
  metadata: { "event-date": formatIndianTime(sandboxStartTime + days(49) + hours(5)) },
  cards: [
    card(
      video("kstBoats001"),
      text("Names may not be longer than the bow. Film stars are allowed. Exes are not, after what happened in 2014."),
    ),
  ],
});
