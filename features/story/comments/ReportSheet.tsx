import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "../../../components/Button";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { RadioGroup } from "../../../components/form/RadioGroup";
import { Sheet } from "../../../components/overlay/Sheet";
import { Text } from "../../../components/text/Text";
import { REPORT_CONFIG } from "../../../data/config/reasons";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";

interface ReportFormProps {
  /** Called with the key of the selected reason, or with null if the user hasn't selected any. */
  onSubmit: (reason: number | null) => void;
  onClose: () => void;
  loader: boolean;
}

function ReportForm({ onSubmit, onClose, loader }: ReportFormProps) {
  const { t, language } = useTranslation();
  const { space, minTouchSize } = useSpacing();
  const [reason, setReason] = useState<number | null>(null);
  return (
    <View style={{ gap: space.sm }}>
      <Text variant="regular.text">{t("comments:reportText")}</Text>
      <RadioGroup
        variant="rows"
        label={t("comments:reportText")}
        options={REPORT_CONFIG.map(({ key, value, hindi }) => {
          const label = language === "hi" ? hindi : value;
          return {
            value: key,
            label,
            accessibilityLabel: t("comments:reason", { reason: label }),
            hint: t("comments:reasonHint"),
          };
        })}
        selected={reason}
        onSelect={setReason}
      />
      <Button
        fullWidth
        value={t("comments:submit").toUpperCase()}
        accessibilityLabel={t(loader ? "comments:submitting" : "comments:submit")}
        accessibilityHint={t(loader ? "comments:submittingHint" : "comments:submitHint")}
        loader={loader}
        onClick={() => onSubmit(reason)}
      />
      <PressableOpacity
        accessibilityLabel={t("common:Cancel")}
        accessibilityHint={t("comments:cancelHint")}
        aria-disabled={loader}
        onPress={() => loader || onClose()}
        style={[styles.cancel, { minHeight: minTouchSize }]}
      >
        <Text variant="regular.h7">{t("common:Cancel").toUpperCase()}</Text>
      </PressableOpacity>
    </View>
  );
}

/** Asks for a reason before reporting a comment. */
export function ReportSheet({ visible, ...formProps }: ReportFormProps & { visible: boolean }) {
  const { t } = useTranslation();
  return (
    <Sheet visible={visible} title={t("comments:report")} onClose={formProps.loader ? undefined : formProps.onClose}>
      <ReportForm {...formProps} />
    </Sheet>
  );
}

const styles = StyleSheet.create({ cancel: { alignItems: "center", justifyContent: "center" } });
