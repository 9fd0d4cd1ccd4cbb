import { urlScheme } from "../../../data/config/settings";
import { hasErrorCode } from "../../../data/endpoints/endpoint";
import { MoEngage } from "../../../data/engagement/MoEngage";
import type { CmsStory } from "../../../data/records/story";
import { setSession } from "../../../data/session/session";
import { getField } from "../../../data/store/plainObject";
import { request } from "../../../data/store/request";
import { getStoreState } from "../../../data/store/storeState";

interface GiftStoryDetails {
  senderName: string;
  recipentName: string;
  email: string;
  messageText: string;
}

type GiftStoryResult =
  | { success: { message?: string; data: unknown }; failure?: undefined }
  | { failure: { errors?: unknown; message: string }; success?: undefined };

function decrementGiftsLeft() {
  const { axProfile } = getStoreState();
  const giftsLeft = Number(axProfile.story_limit_left); // NaN if unknown
  if (giftsLeft > 0) setSession({ axProfile: { ...axProfile, story_limit_left: giftsLeft - 1 } });
}

/** Gifts a story by email. Updates the number of gifts left, even if the user has closed the form. */
export async function sendGiftStory(story: Partial<CmsStory>, details: GiftStoryDetails): Promise<GiftStoryResult> {
  const { senderName, recipentName: recipient_name, email: recipient_email, messageText: message } = details;
  const { success, failure } = await request("POST_GENERATE_GIFT_STORY_LINK_API", {
    request: {
      payload: {
        story_id: story.id,
        sender_name: senderName,
        recipient_name,
        recipient_email,
        message,
        story_link: `${urlScheme}/${story.slug}`,
        story_details: story,
      },
    },
  });
  if (!success) return { failure: { errors: failure?.errors, message: failure?.message ?? "" } };
  if (hasErrorCode(success.data)) {
    const errorText = getField(success.data, "error") ?? success.message;
    return { failure: { errors: success.data.errors, message: typeof errorText === "string" ? errorText : "" } };
  }
  decrementGiftsLeft();
  MoEngage.captureEvent(MoEngage.Events.STORY_GIFT, { story, recipient_name, recipient_email, message });
  return { success: { message: success.message, data: success.data.data ?? {} } };
}
