/*
 * Holds handwritten conversations for English stories, keyed by story, with replies nested inside
 * the comment that they answer. Writers come from a shared module, except for staff, who are
 * wrapped where they speak, and two test users, who are created once at the top. Ages count back
 * from the present, so a larger number means an earlier comment. Nothing here sorts or checks the
 * entries: the order in the arrays and the ages have to be kept consistent by hand.
 */
import { hours, minutes } from "../builders/time";
import { abel, kamakshi, nooria, tarini } from "../people";
import type { Conversations } from "./sampleComment";
import {
  anju,
  benita,
  farhan,
  jaydeep,
  kabir,
  createTestUserWriter,
  oviya,
  pushpa,
  revati,
  createStaffWriter,
} from "./writers";

/**
 * The two test users differ in their first argument, and only this one gets a second. Each of them
 * writes a single comment, under "delta-soil", so removing that comment also removes the only use
 * of its constant in this module.
 */
const ishaan = createTestUserWriter("subscriber", "Brakken");
const sulbha = createTestUserWriter("expired");

/**
 * Top-level comments run from oldest to newest, and so do the replies within a thread. A reply has
 * to be younger than its parent, but may also be younger than the next top-level comment: in
 * "delta-soil" a reply aged 2.4 hours stands above a comment aged 3.4 hours. That first
 * conversation covers the unusual shapes: a deleted comment that has no text but keeps its reply,
 * a comment with a picture in place of text, and `isFeatured` on a staff reply as well as on a
 * top-level comment. The key "one-nurse-sixty-two-beds" is also an id that campaigns link to, so
 * the two must change together.
 */
export const englishConversations: Conversations = {
  "delta-soil": [
    {
      writer: pushpa,
      age: hours(3.6),
      text: "My father kept the brass bottle at a station on the Godavari for twenty-two years. He would have read this twice and then corrected one figure. I looked for the figure. You got it right.",
      likes: 41,
      isFeatured: true,
      replies: [
        {
          writer: createStaffWriter(tarini),
          age: hours(3.2),
          text: "Thank you. Does anybody in the family still have his registers? I would travel for them.",
          likes: 17,
        },
        {
          writer: pushpa,
          age: hours(3),
          text: "A trunk full. My brother sits on it to tie his shoes. Write to me.",
          likes: 23,
        },
        { writer: jaydeep, age: hours(2.4), text: "Please let this become part two.", likes: 9 },
      ],
    },
    {
      writer: kabir,
      age: hours(3.4),
      text: "“The effect upon the delta lands will be gradual, and need not detain us here.” I have worked in government offices. That sentence has a pension by now.",
      likes: 28,
    },
    {
      writer: farhan,
      age: hours(3.1),
      isDeleted: true,
      replies: [
        {
          writer: anju,
          age: hours(2.9),
          text: "Whatever you think of dams, Basanti didn’t build one. Let us be kind to people who let a reporter into their kitchen.",
          likes: 31,
        },
      ],
    },
    {
      writer: revati,
      age: hours(2.6),
      text: "Flushing sediment isn’t free. In a dry year the water that you let go in July is the water a city drinks in May. I would like to see that argument next to this one, not instead of it.",
      likes: 19,
      replies: [
        {
          writer: createStaffWriter(tarini),
          age: hours(2.2),
          text: "Fair. The trial that Dalabehera asked for was nine days long, and he had costed it: about what the turbines lose in a slow week. I have put his note among the references.",
          likes: 12,
          isFeatured: true,
        },
        { writer: revati, age: hours(2), text: "Then I’m for the nine days.", likes: 14 },
        {
          writer: benita,
          age: hours(1.7),
          text: "First time I have seen somebody change their mind under an article. Framing this.",
          likes: 36,
        },
      ],
    },
    { writer: oviya, age: hours(2.1), picture: "paddy-field", likes: 15 },
    {
      writer: sulbha,
      age: hours(1.5),
      text: "Eleven paces. I can’t stop thinking about the eleven paces.",
      likes: 22,
    },
    {
      writer: ishaan,
      age: minutes(64),
      text: "The school that is bolted together so that it can be carried away should be on every budget speech’s first page.",
      likes: 6,
    },
    {
      writer: anju,
      age: minutes(21),
      text: "Read it aloud to my mother, who grew up two villages up the coast. She asked for Sunamuhin’s old name and then said it before I could look it up.",
      likes: 4,
    },
  ],

  "one-nurse-sixty-two-beds": [
    {
      writer: benita,
      age: hours(6),
      text: "Nurse here, fourteen years. The listening round is real. Nobody teaches it and everybody who lasts does it.",
      likes: 52,
      isFeatured: true,
      replies: [
        {
          writer: createStaffWriter(kamakshi),
          age: hours(5.5),
          text: "Sister Jincy says hello, and asks which ward.",
          likes: 20,
        },
        { writer: benita, age: hours(5.2), text: "Burns. Tell her bed 4 always knows first.", likes: 33 },
      ],
    },
    { writer: jaydeep, age: hours(4), text: "Three committees. I laughed, and then I didn’t.", likes: 11 },
  ],

  "cricket-on-the-lake-bed": [
    {
      writer: kabir,
      age: hours(7),
      text: "Who won? You can’t write eight hundred words on a league and leave out who won.",
      likes: 18,
      replies: [
        {
          writer: createStaffWriter(abel),
          age: hours(6.5),
          text: "The final is on Sunday, if the heron stays away.",
          likes: 27,
        },
      ],
    },
  ],

  "food-cart-219": [
    {
      writer: createStaffWriter(nooria),
      age: minutes(50),
      text: "Several of you asked for the omelette. Two eggs, one green chilli, and the chopped stems of the coriander, not the leaves. He says the leaves are for people who photograph their food.",
      likes: 24,
    },
  ],
};
