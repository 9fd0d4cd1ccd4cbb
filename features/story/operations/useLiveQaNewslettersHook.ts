import { createEmailCheck } from "../../../components/form/checks";
import { useForm } from "../../../components/form/useForm";
import { LIVE_QA_LIST_ID } from "../../../data/config/settings";
import { DASHBOARD_REDUCER, useDashboardHoc, useQuery } from "../../../data/store";
import { useTranslation } from "../../../i18n/useTranslation";

interface ReminderCallbacks {
  onNotifyLiveQaSuccess?(result: { message?: string; data: unknown }): void;
  onNotifyLiveQaError?(failure: { message: string; errorData: unknown }): void;
}

interface LiveEvent {
  eventTitle: string | null;
  /** Full date and time of the event's start. The service inserts this text into the reminder email. */
  eventDate: string;
}

/** Signs the user up for email reminders of live events, which the newsletter service sends. */
export function useLiveQaNewslettersHook({ onNotifyLiveQaSuccess, onNotifyLiveQaError }: ReminderCallbacks = {}) {
  const { t } = useTranslation();
  const { actions } = useDashboardHoc();
  const form = useForm({
    fields: { email: { required: t("story:emailMissing"), check: createEmailCheck(t("textinput:EmailWrong")) } },
  });
  const { loader: notifyQASubmitLoader } = useQuery(DASHBOARD_REDUCER, {
    key: "PUT_LIVE_QA_NEWSLETTER_API",
    requiredKey: ["loader"],
  });

  return {
    email: form.fields.email,
    notifyQASubmitLoader,
    onSubmitNotifyLiveQa({ eventTitle, eventDate }: LiveEvent) {
      if (!form.validate()) return;
      const contact = { email: form.values.email, custom_fields: { w2_T: eventTitle, w3_D: eventDate } };
      actions.PUT_LIVE_QA_NEWSLETTER_API_CALL({
        request: { payload: { list_ids: [LIVE_QA_LIST_ID], contacts: [contact] } },
        callback: {
          successCallback({ data, message }) {
            form.reset();
            onNotifyLiveQaSuccess?.({ message, data });
          },
          errorCallback: ({ message, errorData }) => onNotifyLiveQaError?.({ message, errorData }),
        },
      });
    },
  };
}
