import { useState } from "react";

import { useFailureToast } from "../../../components/form/useFailureToast";
import { REDIRECT_URL, STUDENT_INDENTIFY_BASE_URL, STUDENT_INDENTIFY_CLIENT_ID } from "../../../data/config/settings";
import { getSessionId } from "../../../data/http/sessionId";
import { getField } from "../../../data/store/plainObject";
import { request } from "../../../data/store/request";
import { useTranslation } from "../../../i18n/useTranslation";
import { useExternalPage } from "../../../platform/links/useExternalPage";
import { checkoutInput } from "../purchase/checkoutInput";

const verificationUrl = `${STUDENT_INDENTIFY_BASE_URL}?${new URLSearchParams({
  oauth: "true",
  clientId: STUDENT_INDENTIFY_CLIENT_ID,
  response_type: "code",
  scope: "basic",
})}`;
const returnUrl = `${REDIRECT_URL}student-subscription`;

type StudentIdResult = { id: string; message?: undefined } | { message: string; id?: undefined };
const toText = (value: unknown) => (typeof value === "string" || typeof value === "number" ? String(value) : "");

/** Exchanges the verification service's OAuth code for the student's ID. */
async function fetchStudentId(code: string): Promise<StudentIdResult> {
  const options = { dontUpdateReducer: true };
  const tokenResult = await request("GET_STUDENT_IDENTIFY_ACCESS_TOKEN_API", {
    ...options,
    request: { query: { code } },
  });
  const accessToken = toText(getField(tokenResult.success?.data.data, "access_token"));
  if (!accessToken) return { message: tokenResult.failure?.message ?? "" };
  const studentResult = await request("GET_STUDENT_IDENTIFY_USER_INFO_API", {
    ...options,
    request: { query: { accessToken } },
  });
  const id = toText(getField(studentResult.success?.data.data, "id"));
  return id ? { id } : { message: studentResult.failure?.message ?? "" };
}

/**
 * Checks whether the user can buy a student subscription: they must be a student, and no other account may use the same
 * student ID.
 */
export function useStudentSubscriptionsHook() {
  const { t } = useTranslation();
  const failureToast = useFailureToast();
  const studentId = checkoutInput.studentId.useValue();
  const [verificationLoader, setVerificationLoader] = useState(false);

  const showError = (message?: string) => failureToast(message, t("purchase:verifyFailed"));

  /** Checks whether another account uses the student ID. If not, the user can buy or renew a subscription. */
  async function onCheckEligibility(id: string) {
    const sessionId = getSessionId();
    const { success, failure } = await request("GET_VERIFY_STUDENT_IDENTIFY_ID_API", {
      request: { params: { studentId: id } },
    });
    if (sessionId !== getSessionId()) return; // another user may have logged in
    const isIdInUse = getField(success?.data.data, "exists");
    if (typeof isIdInUse !== "boolean") return showError(failure?.message);
    if (isIdInUse) return showError(t("purchase:idInUse"));
    checkoutInput.studentId.set(id);
  }

  /** Called with the OAuth code that the verification page returns for students. */
  async function onStudentVerificationSuccess(code: string) {
    setVerificationLoader(true);
    const { id, message } = await fetchStudentId(code);
    if (id) await onCheckEligibility(id);
    else showError(message);
    setVerificationLoader(false);
  }

  const verificationPage = useExternalPage({
    redirectUrl: returnUrl,
    onResult(result) {
      if (result.outcome === "closed") return;
      const code = result.outcome === "redirected" && result.query.get("code");
      if (code) void onStudentVerificationSuccess(code);
      else showError();
    },
  });
  return {
    verificationPage,
    isVerified: Boolean(studentId),
    verificationLoader,
    onOpenStudentIdentify: () => verificationPage.open(verificationUrl),
    onCancelVerification: verificationPage.close,
    onCheckEligibility,
  };
}
