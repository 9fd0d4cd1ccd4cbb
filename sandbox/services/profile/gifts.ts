import { randomUUID } from "node:crypto";

import { fields, text, type Routes } from "../../server/service";
import type { World } from "../../world";
import { forReaders, Refusal } from "./answers";
import type { Users } from "./users";

/** Gifted stories: the recipient gets a link by e-mail and reads the story with the same address. */
export function giftRoutes(world: World, users: Users): Routes {
  const gifts = new Map<string, { storyId: string; recipient: string }>();

  return forReaders(world, false, {
    "POST /api/gift-stories": ({ body }, reader) => {
      const { story_id: storyId, recipient_email: recipient, sender_name: sender } = fields(body);
      if (!text(storyId) || !text(recipient).includes("@"))
        throw new Refusal("A story and the recipient's e-mail address are needed");
      const user = users.of(reader);
      if (user.story_limit_left < 1) throw new Refusal("You have no gifted stories left", 403);
      user.story_limit_left -= 1;
      const token = randomUUID();
      gifts.set(token, { storyId: text(storyId), recipient: text(recipient).toLowerCase() });
      const link = `${world.settings.BASE_URL}/story-detail?${new URLSearchParams({ story_id: text(storyId), token })}`;
      world.letters.push({ to: text(recipient), subject: `${text(sender)} sent you a story`, link });
      return { data: { story_id: storyId, recipient_email: recipient }, message: "Story sent" };
    },

    "POST /api/gift-stories/verify-link": ({ body }, reader) => {
      const { story_id: storyId, token } = fields(body);
      const gift = gifts.get(text(token));
      if (gift?.storyId !== storyId) throw new Refusal("This link is not valid", 404);
      if (gift?.recipient !== reader.email.toLowerCase())
        throw new Refusal("This story was sent to another e-mail address", 403);
      return { data: { story_id: storyId }, message: "Enjoy the story" };
    },
  });
}
