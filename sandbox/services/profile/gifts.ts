import { randomUUID } from "node:crypto";

import type { SandboxState } from "../../sandboxState";
import { toPlainObject, toText, type ServiceModule } from "../../server/service";
import { authenticatedRoutes, ApiError } from "./profileRoutes";

/** A story that a user has gifted, and the person who received it. */
interface Gift {
  storyId: string;
  recipientEmail: string;
}

/** Creates an empty map for gifted stories. Its keys are the tokens in the links that the recipients get. */
export const createGiftState = () => new Map<string, Gift>();

/** Emails the recipient a link to the story, and returns the link. */
function emailGiftStory(
  { gifts, emails, settings }: SandboxState,
  { storyId, recipientEmail }: Gift,
  senderName: string,
) {
  const token = randomUUID();
  gifts.set(token, { storyId, recipientEmail: recipientEmail.toLowerCase() });
  const link = `${settings.BASE_URL}/story-detail?${new URLSearchParams({ story_id: storyId, token })}`;
  emails.push({ to: recipientEmail, subject: `${senderName} sent you a story`, link });
  return link;
}

function createRoutes(state: SandboxState) {
  return authenticatedRoutes(state, false, {
    "POST /api/gift-stories": ({ body }, user) => {
      const { story_id: storyId, recipient_email: recipientEmail, sender_name: senderName } = toPlainObject(body);
      if (!toText(storyId) || !toText(recipientEmail).includes("@"))
        throw new ApiError("Please enter the recipient's email address");
      const profile = state.users.getOrCreate(user);
      if (profile.story_limit_left < 1) throw new ApiError("You have no gifted stories left", 403);
      profile.story_limit_left -= 1;
      emailGiftStory(state, { storyId: toText(storyId), recipientEmail: toText(recipientEmail) }, toText(senderName));
      return { data: { story_id: storyId, recipient_email: recipientEmail }, message: "Story sent" };
    },

    "POST /api/gift-stories/verify-link": ({ body }, user) => {
      const { story_id: storyId, token } = toPlainObject(body);
      const gift = state.gifts.get(toText(token));
      if (gift?.storyId !== storyId) throw new ApiError("This link is not valid", 404);
      if (gift?.recipientEmail !== user.email.toLowerCase())
        throw new ApiError(
          "This story was sent to a different email address. Log in with that address to read it.",
          403,
        );
      return { data: { story_id: storyId }, message: "Enjoy the story" };
    },
  });
}

/** Gifted stories. Recipients have to log in with the email address that received the link. */
export const giftsModule: ServiceModule = {
  createRoutes,
  scenarios: [
    {
      name: "Gift a story",
      accountType: "subscriber",
      prepare: () => "kestoriaapp://?routeName=GiftStoryForm&storyId=eleven-minute-bill",
    },
    {
      name: "Open a gifted story",
      accountType: "free",
      prepare: (state, { email }) =>
        emailGiftStory(state, { storyId: "mine-last-shift", recipientEmail: email }, "A friend"),
    },
  ],
};
