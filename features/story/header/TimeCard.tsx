import { useDateText } from "../../../components/story/useDateText";
import { Text } from "../../../components/text/Text";
import type { TimeStamp } from "../../../data/records/story";
import { useTranslation } from "../../../i18n/useTranslation";
import { useReaderLevel } from "../../../theme/useReaderLevel";

interface TimeCardProps {
  date?: TimeStamp;
  /** With the year, also for dates of this year. */
  isFull?: boolean;
}

/** "05 Mar 2024", or how long ago. */
export function TimeCard({ date, isFull = false }: TimeCardProps) {
  const { t } = useTranslation();
  const level = useReaderLevel({ Small: "h9", Regular: "h7", Large: "h5" });
  const text = useDateText(date, isFull).replace(",", "");
  if (!text) return null;
  return (
    <Text
      accessibilityRole="text"
      accessibilityLabel={t("story:updatedAt", { date: text })}
      set={`regular.${level}`}
      tone="quiet"
    >
      {text}
    </Text>
  );
}
