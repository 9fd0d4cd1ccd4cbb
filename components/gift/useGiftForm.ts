import { useState } from "react";

import { fullName } from "../../data/session/profiles";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { checkEmail } from "../form/checks";
import { useForm } from "../form/useForm";

/** Who gives, and who gets it: for a story and for a subscription. */
export function useGiftForm() {
  const { t } = useTranslation();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const [isAsked, setIsAsked] = useState(false);
  const checkRecipient = (text: string) =>
    text.toLowerCase() === profile.email?.toLowerCase()
      ? "Recipent Email cannot be same as the logged in email"
      : checkEmail(text);
  const { fields, values, validate, fill } = useForm({
    fields: {
      senderName: { missing: "Please enter sender name", saysEmpty: true },
      recipentName: { missing: "Please enter recipent name", saysEmpty: true },
      email: { missing: "Please enter the recipent email", check: checkRecipient },
      messageText: {},
    },
    record: { senderName: fullName(profile) },
  });
  const isWrong = Object.values(fields).some(({ error }) => error);

  return {
    fields,
    values,
    /** Stands until the form is right. */
    commonError: isAsked && isWrong ? t("textinput:FormIncomplete") : "",
    validateForm() {
      setIsAsked(true);
      return validate();
    },
    onClearForm() {
      setIsAsked(false);
      fill();
    },
  };
}
