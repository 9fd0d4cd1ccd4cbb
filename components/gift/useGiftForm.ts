import { useState } from "react";

import { getFullName } from "../../data/session/profiles";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { createEmailCheck } from "../form/checks";
import { useForm } from "../form/useForm";

/** Form for gifting a story or a subscription. */
export function useGiftForm() {
  const { t } = useTranslation();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const [wasValidated, setWasValidated] = useState(false);
  const checkEmail = createEmailCheck(t("textinput:EmailWrong"));
  const checkRecipientEmail = (text: string) =>
    text.toLowerCase() === profile.email?.toLowerCase() ? t("textinput:FriendsEmailOwn") : checkEmail(text);
  const { fields, values, validate, reset } = useForm({
    fields: {
      senderName: { required: t("textinput:SenderMissing"), checksEmptyOnBlur: true },
      recipentName: { required: t("textinput:FriendMissing"), checksEmptyOnBlur: true },
      email: { required: t("textinput:FriendsEmailMissing"), check: checkRecipientEmail },
      messageText: {},
    },
    prefilledValues: { senderName: getFullName(profile) },
  });
  const hasErrors = Object.values(fields).some(({ error }) => error);

  return {
    fields,
    values,
    /** Shown after the first submit, until every field is valid. */
    commonError: wasValidated && hasErrors ? t("textinput:FormIncomplete") : "",
    validateForm() {
      setWasValidated(true);
      return validate();
    },
    onClearForm() {
      setWasValidated(false);
      reset();
    },
  };
}
