import { useEffect, useState } from "react";

import { useForm } from "../../components/form/useForm";
import { REPORT_ISSUE_CONFIG } from "../../data/config/reasons";
import { ON_UNMOUNT, useDashboardHoc, useQuery, type Failure } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { askEventAnalytics } from "../../platform/vendors/analytics";

interface Callbacks {
  onReportIssueSuccess?(answer: { message?: string; data: unknown }): void;
  onReportIssueError?(failure: Pick<Failure, "message">): void;
}

/** The form in which a reader tells what is wrong, and what becomes of it. */
export function useReportIssueHook({ onReportIssueSuccess, onReportIssueError }: Callbacks = {}) {
  const { actions, reducerName } = useDashboardHoc();
  const { t } = useTranslation();
  const { loader } = useQuery(reducerName, { key: "POST_REPORT_ISSUE_API", requiredKey: ["loader"] });
  const [isShown, setIsShown] = useState(false);
  const { fields, values, fill, submit } = useForm({
    fields: {
      type: { start: REPORT_ISSUE_CONFIG[0]?.value ?? 1 },
      message: { missing: t("messages:15"), saysEmpty: true },
    },
    send,
  });

  useEffect(() => () => actions.POST_REPORT_ISSUE_API_CANCEL(ON_UNMOUNT), [actions]);

  const close = () => {
    fill();
    setIsShown(false);
  };

  function send() {
    if (loader) return;
    const report = { issue_type: values.type, message: values.message };
    actions.POST_REPORT_ISSUE_API_CALL({
      request: { payload: report },
      callback: {
        successCallback({ data, message }) {
          close();
          askEventAnalytics("logEvent", "report_issue", report);
          onReportIssueSuccess?.({ message, data: data.data });
        },
        errorCallback: ({ message }) => onReportIssueError?.({ message }),
      },
    });
  }

  return {
    reportIssueLoader: loader,
    onReportIssue: submit,
    issueType: {
      value: values.type,
      showReportModal: isShown,
      list: REPORT_ISSUE_CONFIG,
      onSelect: fields.type.onChange,
      onToggle: () => (isShown ? close() : setIsShown(true)),
    },
    message: fields.message,
  };
}
