import { hasErrorCode } from "../../../data/endpoints/endpoint";
import { setAxProfile } from "../../../data/session/profiles";
import { upsertBackendProfile } from "../../../data/session/upsertBackendProfile";
import { request } from "../../../data/store/request";
import type { Purchase } from "./Purchase";

export type FollowUpResult = { isDone: true; message?: undefined } | { isDone?: undefined; message: string };

async function sendGiftEmail({ gift, subscription }: Purchase): Promise<FollowUpResult> {
  const { success, failure } = await request("SEND_GIFT_SUBSCRIPTION_EMAIL_API", {
    request: {
      payload: {
        sender_name: gift?.senderName,
        recipient_name: gift?.recipentName,
        recipient_email: gift?.email,
        message: gift?.messageText,
        subscription_details: subscription,
        subscription_id: subscription?.id,
      },
    },
  });
  return success && !hasErrorCode(success.data)
    ? { isDone: true }
    : { message: failure?.message ?? success?.message ?? "" };
}

/** Reserves the student ID for this account. */
async function saveStudentId({ studentId }: Purchase): Promise<FollowUpResult> {
  const { success, failure } = await upsertBackendProfile({ student_identify_id: studentId });
  if (success) setAxProfile(success.data.data ?? {});
  return success ? { isDone: true } : { message: failure?.message ?? "" };
}

/** Requests to send after a purchase, by kind of purchase. The other kinds don't need one. */
export const followUpRequests: Partial<Record<Purchase["kind"], (purchase: Purchase) => Promise<FollowUpResult>>> = {
  gift: sendGiftEmail,
  student: saveStudentId,
};
