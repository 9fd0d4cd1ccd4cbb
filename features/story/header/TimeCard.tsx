import { useRelativeDate } from "../../../components/story/useRelativeDate";
import { Text } from "../../../components/text/Text";
import type { TimeStamp } from "../../../data/records/story";
import { useTranslation } from "../../../i18n/useTranslation";
import { useFontSizeName } from "../../../theme/useFontSizeName";

interface TimeCardProps {
  date?: TimeStamp;
  /** Shows the year, even if it is the current one. */
  shouldShowYear?: boolean;
}

/** Shows when the story was last published, such as "05 Mar 2024" or "5 minutes ago". */
export function TimeCard({ date, shouldShowYear = false }: TimeCardProps) {
  const { t } = useTranslation();
  const fontSizeName = useFontSizeName({ Small: "h9", Regular: "h7", Large: "h5" });
  const text = useRelativeDate(date, shouldShowYear).replace(",", "");
  if (!text) return null;
  return (
    <Text
      accessibilityRole="text"
      accessibilityLabel={t("story:updatedAt", { date: text })}
      variant={`regular.${fontSizeName}`}
      tone="quiet"
    >
      {text}
    </Text>
  );
}
