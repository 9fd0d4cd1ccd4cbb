import { useState } from "react";

import { useFailureToast } from "../../../components/form/useFailureToast";
import { REDIRECT_URL, STUDENT_INDENTIFY_BASE_URL, STUDENT_INDENTIFY_CLIENT_ID } from "../../../data/config/settings";
import { sessionInForce } from "../../../data/http/sessionInForce";
import { own } from "../../../data/store/fields";
import { request } from "../../../data/store/request";
import { useTranslation } from "../../../i18n/useTranslation";
import type { ForeignAnswer } from "../../../platform/links/foreignAnswer";
import { useReturningPage } from "../../../platform/links/returningPage";
import { handedOver } from "../purchase/handedOver";

const loginPage = `${STUDENT_INDENTIFY_BASE_URL}?${new URLSearchParams({
  oauth: "true",
  clientId: STUDENT_INDENTIFY_CLIENT_ID,
  response_type: "code",
  scope: "basic",
})}`;
const returnPage = `${REDIRECT_URL}student-subscription`;

type Found = { id: string; message?: undefined } | { message: string; id?: undefined };
const text = (value: unknown) => (typeof value === "string" || typeof value === "number" ? String(value) : "");

/** Whom the code stands for at the student service. */
async function findStudent(code: string): Promise<Found> {
  const asked = { dontUpdateReducer: true };
  const token = await request("GET_STUDENT_IDENTIFY_ACCESS_TOKEN_API", { ...asked, request: { query: { code } } });
  const accessToken = text(own(token.success?.data.data, "access_token"));
  if (!accessToken) return { message: token.failure?.message ?? "" };
  const student = await request("GET_STUDENT_IDENTIFY_USER_INFO_API", {
    ...asked,
    request: { query: { accessToken } },
  });
  const id = text(own(student.success?.data.data, "id"));
  return id ? { id } : { message: student.failure?.message ?? "" };
}

/** Finds out whether the reader is a student, whose id nobody else has used. */
export function useStudentSubscriptionsHook() {
  const { t } = useTranslation();
  const failureToast = useFailureToast();
  const studentId = handedOver.studentId.useValue();
  const [verificationLoader, setLoader] = useState(false);

  const fail = (message?: string) => failureToast(message, t("purchase:verifyFailed"));

  /** Another account may have it: students renew with their own. */
  async function onCheckEligibility(id: string) {
    const session = sessionInForce();
    const { success, failure } = await request("GET_VERIFY_STUDENT_IDENTIFY_ID_API", {
      request: { params: { studentId: id } },
    });
    if (session !== sessionInForce()) return; // somebody else may read now
    const exists = own(success?.data.data, "exists");
    if (typeof exists !== "boolean") return fail(failure?.message);
    if (exists) return fail(t("purchase:idInUse"));
    handedOver.studentId.set(id);
  }

  async function onStudentVerificationSuccess(answer: ForeignAnswer) {
    if (answer.outcome === "closed") return;
    const code = answer.outcome === "answered" && answer.query.get("code");
    if (!code) return fail();
    setLoader(true);
    const { id, message } = await findStudent(code);
    if (id) await onCheckEligibility(id);
    else fail(message);
    setLoader(false);
  }

  const page = useReturningPage({
    returnTo: returnPage,
    onAnswer: (answer) => void onStudentVerificationSuccess(answer),
  });
  return {
    page,
    isVerified: Boolean(studentId),
    verificationLoader,
    onOpenStudentIdentify: () => page.open(loginPage),
    onCancelVerification: page.close,
    onCheckEligibility,
  };
}
