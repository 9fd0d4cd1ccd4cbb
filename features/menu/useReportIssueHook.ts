import { useEffect, useState } from "react";

import { REPORT_ISSUE_CONFIG } from "../../data/config/reasons";
import { ON_UNMOUNT, useDashboardHoc, useQuery, type Failure } from "../../data/store";
import { useTranslation } from "../../i18n/useTranslation";
import { askEventAnalytics } from "../../platform/vendors/analytics";

interface Callbacks {
  onReportIssueSuccess?(answer: { message?: string; data: unknown }): void;
  onReportIssueError?(failure: Pick<Failure, "message">): void;
}

const emptyForm = { type: REPORT_ISSUE_CONFIG[0]?.value ?? 1, text: "", isMissing: false };

/** The form in which a reader tells what is wrong, and what becomes of it. */
export function useReportIssueHook({ onReportIssueSuccess, onReportIssueError }: Callbacks = {}) {
  const { actions, reducerName } = useDashboardHoc();
  const { t } = useTranslation();
  const { loader } = useQuery(reducerName, { key: "POST_REPORT_ISSUE_API", requiredKey: ["loader"] });
  const [form, setForm] = useState(emptyForm);
  const [isShown, setIsShown] = useState(false);
  const change = (fields: Partial<typeof emptyForm>) => setForm((held) => ({ ...held, ...fields }));

  useEffect(() => () => actions.POST_REPORT_ISSUE_API_CANCEL(ON_UNMOUNT), [actions]);

  const close = () => {
    setForm(emptyForm);
    setIsShown(false);
  };

  return {
    reportIssueLoader: loader,

    onReportIssue() {
      const report = { issue_type: form.type, message: form.text };
      if (!report.message) return change({ isMissing: true });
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
    },

    issueType: {
      value: form.type,
      showReportModal: isShown,
      list: REPORT_ISSUE_CONFIG,
      onSelect: (type: number) => change({ type }),
      onToggle: () => (isShown ? close() : setIsShown(true)),
    },

    message: {
      value: form.text,
      error: form.isMissing ? t("messages:15") : "",
      onChange: (text: string) => change({ text, isMissing: !text }),
      onBlur: () => change({ text: form.text.trim(), isMissing: !form.text }),
    },
  };
}
