/*
 * Turns each `FaqItem` into an entry with rendered paragraphs, choosing the language on the way,
 * and leaves layout and opening to `FaqFrame`.
 */
import { StyleSheet } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useTheme } from "../../theme/useTheme";
import { Text } from "../text/Text";
import { FaqFrame, type FaqCardProps } from "./FaqFrame";
import type { FaqItem } from "./FaqItem";

/** Card with questions that expand to show their answers. Newer than `FaqCard`, and also supports Hindi. */
export function NewFaqCard({ data, ...frameProps }: FaqCardProps<FaqItem>) {
  const { language } = useTranslation();
  const { colors } = useTheme();
  // Any language other than "hi" gets `title`.
  const getText = ({ title, hindiTitle }: { title: string; hindiTitle: string }) =>
    language === "hi" ? hindiTitle : title;

  // Paragraphs without parts are dropped, and a missing description gives an empty answer, for
  // which `FaqFrame` opens nothing. Each part brings its own trailing space: "You can", "choose a
  // plan" and "today" become "You can choose a plan today ".
  const entries = data.map((item) => ({
    id: item.id,
    question: getText(item),
    answer: (item.description ?? [])
      .filter(({ subTexts }) => subTexts.length)
      .map(({ id, subTexts }) => (
        <Text key={id} variant="regular.note">
          {subTexts.map((part) =>
            part.onPress ? (
              // The space after the link must not be underlined.
              <Text
                key={part.id}
                accessibilityRole="link"
                onPress={part.onPress}
                style={{ color: colors.ACCENT.accent11 }}
              >
                <Text style={styles.link}>{getText(part)}</Text>{" "}
              </Text>
            ) : (
              `${getText(part)} `
            ),
          )}
        </Text>
      )),
  }));
  return <FaqFrame {...frameProps} entries={entries} />;
}

const styles = StyleSheet.create({ link: { textDecorationLine: "underline" } });
