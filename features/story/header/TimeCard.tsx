import { useRelativeDate } from "../../../components/story/useRelativeDate";
import { Text } from "../../../components/text/Text";
import type { TimeStamp } from "../../../data/records/story";
import { useTranslation } from "../../../i18n/useTranslation";
import { useFontSizeName } from "../../../theme/useFontSizeName";

interface StoryDateProps {
  date?: TimeStamp;
  /** Shows the year even for dates in the current year. Earlier years are always shown. */
  shouldShowYear?: boolean;
}

/** Line of text that says when the story was last published, such as "05 Mar 2024" or "5 minutes ago". */
export function TimeCard({ date, shouldShowYear = false }: StoryDateProps) {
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
