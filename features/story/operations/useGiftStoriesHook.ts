import { useState } from "react";

import { useGiftForm } from "../../../components/gift/useGiftForm";
import type { CmsStory } from "../../../data/records/story";
import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { sendGiftStory } from "../gift/sendGiftStory";
import { useGiftLink, type GiftLinkCallbacks } from "./useGiftLink";

interface GiftStoryOptions extends GiftLinkCallbacks {
  story?: Partial<CmsStory>;
  /** Called after the gift has been sent by email. `data` is what the service has returned. */
  onGenerateGiftLinkSuccess?(result: { message?: string; data: unknown }): void;
  /** `errors` is the field of that name in the response. */
  onGenerateGiftLinkError?(failure: { errors?: unknown; message: string }): void;
}

/** Manages the form for gifting a story, and verifies the links of gifted stories. */
export function useGiftStoriesHook({
  story = {},
  onGenerateGiftLinkSuccess,
  onGenerateGiftLinkError,
  ...linkCallbacks
}: GiftStoryOptions = {}) {
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { loader: isUserProfileLoading } = useQuery(DASHBOARD_REDUCER, {
    key: "GET_USER_PROFILE_API",
    requiredKey: ["loader"],
    initialLoaderState: true,
  });
  const { loader: isAxProfileLoading } = useQuery(DASHBOARD_REDUCER, {
    key: "CREATE_AX_USER_PROFILE_API",
    requiredKey: ["loader"],
    initialLoaderState: true,
  });

  const form = useGiftForm();
  const [isSending, setIsSending] = useState(false);

  async function sendGift() {
    setIsSending(true);
    const { success, failure } = await sendGiftStory(story, form.values);
    setIsSending(false);
    if (!success) return onGenerateGiftLinkError?.(failure);
    form.onClearForm();
    onGenerateGiftLinkSuccess?.(success);
  }

  return {
    ...useGiftLink(linkCallbacks),
    fields: form.fields,
    ...form.fields,
    commonError: form.commonError,
    onClearForm: form.onClearForm,
    onGenerateStoryLink() {
      if (form.validateForm() && story.id && !isSending) void sendGift();
    },
    generateLinkLoader: isSending,
    axProfile,
    giftStoryLimit: axProfile.story_max_limit,
    isProfileLoading: isUserProfileLoading || isAxProfileLoading,
  };
}
