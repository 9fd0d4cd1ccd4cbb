import { useEffect, useState } from "react";

import { useForm } from "../../components/form/useForm";
import { REPORT_ISSUE_CONFIG } from "../../data/config/reasons";
import { ON_UNMOUNT, useDashboardHoc, type Failure } from "../../data/store";
import { request } from "../../data/store/request";
import { useTranslation } from "../../i18n/useTranslation";
import { callEventAnalytics } from "../../platform/vendors/analytics";

interface Callbacks {
  onReportIssueSuccess?(result: { message?: string; data: unknown }): void;
  onReportIssueError?(failure: Pick<Failure, "message">): void;
}

/** Manages the form for reporting a problem, and submits it. */
export function useReportIssueHook({ onReportIssueSuccess, onReportIssueError }: Callbacks = {}) {
  const { actions } = useDashboardHoc();
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  const { fields, values, reset, isSubmitting, submit } = useForm({
    fields: {
      type: { initialValue: REPORT_ISSUE_CONFIG[0]?.value ?? 1 },
      message: { required: t("messages:15"), checksEmptyOnBlur: true },
    },
    async onSubmit({ type, message }) {
      const report = { issue_type: type, message };
      const { success, failure } = await request("POST_REPORT_ISSUE_API", { request: { payload: report } });
      if (failure) onReportIssueError?.({ message: failure.message });
      if (!success) return;
      close();
      callEventAnalytics("logEvent", "report_issue", report);
      onReportIssueSuccess?.({ message: success.message, data: success.data.data });
    },
  });

  useEffect(() => () => actions.POST_REPORT_ISSUE_API_CANCEL(ON_UNMOUNT), [actions]);

  function close() {
    reset();
    setIsShown(false);
  }

  return {
    reportIssueLoader: isSubmitting,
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
