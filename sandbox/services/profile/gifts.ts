import { randomUUID } from "node:crypto";

import { fields, text, type Part } from "../../server/service";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";

/** A story that one reader gave to another. */
interface Gift {
  storyId: string;
  /** An e-mail address. */
  recipient: string;
}

/** By the token of their link. */
export const createGifts = () => new Map<string, Gift>();

/** Sends the recipient the story's link by e-mail, and gives it. */
function giveStory({ gifts, letters, settings }: World, { storyId, recipient }: Gift, sender: string) {
  const token = randomUUID();
  gifts.set(token, { storyId, recipient: recipient.toLowerCase() });
  const link = `${settings.BASE_URL}/story-detail?${new URLSearchParams({ story_id: storyId, token })}`;
  letters.push({ to: recipient, subject: `${sender} sent you a story`, link });
  return link;
}

function open(world: World) {
  return forReaders(world, false, {
    "POST /api/gift-stories": ({ body }, reader) => {
      const { story_id: storyId, recipient_email: recipient, sender_name: sender } = fields(body);
      if (!text(storyId) || !text(recipient).includes("@"))
        throw new Refusal("Please enter the recipient's email address");
      const user = world.users.of(reader);
      if (user.story_limit_left < 1) throw new Refusal("You have no gifted stories left", 403);
      user.story_limit_left -= 1;
      giveStory(world, { storyId: text(storyId), recipient: text(recipient) }, text(sender));
      return { data: { story_id: storyId, recipient_email: recipient }, message: "Story sent" };
    },

    "POST /api/gift-stories/verify-link": ({ body }, reader) => {
      const { story_id: storyId, token } = fields(body);
      const gift = world.gifts.get(text(token));
      if (gift?.storyId !== storyId) throw new Refusal("This link is not valid", 404);
      if (gift?.recipient !== reader.email.toLowerCase())
        throw new Refusal(
          "This story was sent to a different email address. Log in with that address to read it.",
          403,
        );
      return { data: { story_id: storyId }, message: "Enjoy the story" };
    },
  });
}

/** Gifted stories: the recipient reads the story with the address that the link was sent to. */
export const gifts: Part = {
  open,
  situations: [
    {
      name: "Gift a story",
      reader: "subscriber",
      prepare: () => "kestoriaapp://?routeName=GiftStoryForm&storyId=eleven-minute-bill",
    },
    {
      name: "Open a gifted story",
      reader: "free",
      prepare: (world, { email }) => giveStory(world, { storyId: "mine-last-shift", recipient: email }, "A friend"),
    },
  ],
};
