import { randomUUID } from "node:crypto";

import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

/** A story that one reader gave to another. */
interface Gift {
  storyId: string;
  /** An e-mail address. */
  recipient: string;
}

/** By the token of their link. */
export const createGifts = () => new Map<string, Gift>();

/** Sends the recipient the story's link by e-mail, and gives it. */
function emailGiftStory({ gifts, emails, settings }: SandboxState, { storyId, recipient }: Gift, sender: string) {
  const token = randomUUID();
  gifts.set(token, { storyId, recipient: recipient.toLowerCase() });
  const link = `${settings.BASE_URL}/story-detail?${new URLSearchParams({ story_id: storyId, token })}`;
  emails.push({ to: recipient, subject: `${sender} sent you a story`, link });
  return link;
}

function createRoutes(state: SandboxState) {
  return authenticatedRoutes(state, false, {
    "POST /api/gift-stories": ({ body }, reader) => {
      const { story_id: storyId, recipient_email: recipient, sender_name: sender } = toPlainObject(body);
      if (!toText(storyId) || !toText(recipient).includes("@"))
        throw new ApiError("Please enter the recipient's email address");
      const user = state.users.getOrCreate(reader);
      if (user.story_limit_left < 1) throw new ApiError("You have no gifted stories left", 403);
      user.story_limit_left -= 1;
      emailGiftStory(state, { storyId: toText(storyId), recipient: toText(recipient) }, toText(sender));
      return { data: { story_id: storyId, recipient_email: recipient }, message: "Story sent" };
    },

    "POST /api/gift-stories/verify-link": ({ body }, reader) => {
      const { story_id: storyId, token } = toPlainObject(body);
      const gift = state.gifts.get(toText(token));
      if (gift?.storyId !== storyId) throw new ApiError("This link is not valid", 404);
      if (gift?.recipient !== reader.email.toLowerCase())
        throw new ApiError(
          "This story was sent to a different email address. Log in with that address to read it.",
          403,
        );
      return { data: { story_id: storyId }, message: "Enjoy the story" };
    },
  });
}

/** Gifted stories: the recipient reads the story with the address that the link was sent to. */
export const gifts: ServiceModule = {
  createRoutes,
  situations: [
    {
      name: "Gift a story",
      reader: "subscriber",
      prepare: () => "kestoriaapp://?routeName=GiftStoryForm&storyId=eleven-minute-bill",
    },
    {
      name: "Open a gifted story",
      reader: "free",
      prepare: (state, { email }) =>
        emailGiftStory(state, { storyId: "mine-last-shift", recipient: email }, "A friend"),
    },
  ],
};
