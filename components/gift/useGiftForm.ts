import { useState } from "react";

import { fullName } from "../../data/session/profiles";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { emailCheck } from "../form/checks";
import { useForm } from "../form/useForm";

/** Who gives, and who gets it: for a story and for a subscription. */
export function useGiftForm() {
  const { t } = useTranslation();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const [isAsked, setIsAsked] = useState(false);
  const checkEmail = emailCheck(t("textinput:EmailWrong"));
  const checkRecipient = (text: string) =>
    text.toLowerCase() === profile.email?.toLowerCase() ? t("textinput:FriendsEmailOwn") : checkEmail(text);
  const { fields, values, validate, fill } = useForm({
    fields: {
      senderName: { missing: t("textinput:SenderMissing"), saysEmpty: true },
      recipentName: { missing: t("textinput:FriendMissing"), saysEmpty: true },
      email: { missing: t("textinput:FriendsEmailMissing"), check: checkRecipient },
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
