import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "../../../components/Button";
import { Choices } from "../../../components/form/Choices";
import { Sheet } from "../../../components/overlay/Sheet";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { REPORT_CONFIG } from "../../../data/config/reasons";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";

interface ReportProps {
  /** With no reason it is a report as well. */
  onSubmit: (reason: number | null) => void;
  onClose: () => void;
  loader: boolean;
}

function Report({ onSubmit, onClose, loader }: ReportProps) {
  const { t, language } = useTranslation();
  const { space, touch } = useRhythm();
  const [reason, setReason] = useState<number | null>(null);
  return (
    <View style={{ gap: space.near }}>
      <Text set="regular.text">{t("comments:reportText")}</Text>
      <Choices
        look="rows"
        label={t("comments:reportText")}
        choices={REPORT_CONFIG.map(({ key, value, hindi }) => {
          const label = language === "hi" ? hindi : value;
          return { value: key, label, spoken: t("comments:reason", { reason: label }), hint: t("comments:reasonHint") };
        })}
        chosen={reason}
        onChoose={setReason}
      />
      <Button
        fullWidth
        value={t("comments:submit").toUpperCase()}
        accessibilityLabel={t(loader ? "comments:submitting" : "comments:submit")}
        accessibilityHint={t(loader ? "comments:submittingHint" : "comments:submitHint")}
        loader={loader}
        onClick={() => onSubmit(reason)}
      />
      <Press
        accessibilityLabel={t("common:Cancel")}
        accessibilityHint={t("comments:cancelHint")}
        aria-disabled={loader}
        onPress={() => loader || onClose()}
        style={[styles.cancel, { minHeight: touch }]}
      >
        <Text set="regular.h7">{t("common:Cancel").toUpperCase()}</Text>
      </Press>
    </View>
  );
}

/** Asks what is wrong with a comment. */
export function ReportSheet({ visible, ...report }: ReportProps & { visible: boolean }) {
  const { t } = useTranslation();
  return (
    <Sheet visible={visible} title={t("comments:report")} onClose={report.loader ? undefined : report.onClose}>
      <Report {...report} />
    </Sheet>
  );
}

const styles = StyleSheet.create({ cancel: { alignItems: "center", justifyContent: "center" } });
