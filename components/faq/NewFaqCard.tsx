import { StyleSheet } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useTheme } from "../../theme/useTheme";
import { Text } from "../text/Text";
import { FaqFrame, type FaqCardProps } from "./FaqFrame";
import type { FaqItem } from "./FaqItem";

/** Questions that open their answers, in the reader's language. */
export function NewFaqCard({ data, ...frame }: FaqCardProps<FaqItem>) {
  const { language } = useTranslation();
  const { colors } = useTheme();
  const getText = ({ title, hindiTitle }: { title: string; hindiTitle: string }) =>
    language === "hi" ? hindiTitle : title;

  const entries = data.map((item) => ({
    id: item.id,
    question: getText(item),
    answer: (item.description ?? [])
      .filter(({ subTexts }) => subTexts.length)
      .map(({ id, subTexts }) => (
        <Text key={id} variant="regular.note">
          {subTexts.map((run) =>
            run.onPress ? (
              // The blank after a link belongs to it, but not to its line.
              <Text
                key={run.id}
                accessibilityRole="link"
                onPress={run.onPress}
                style={{ color: colors.ACCENT.accent11 }}
              >
                <Text style={styles.link}>{getText(run)}</Text>{" "}
              </Text>
            ) : (
              `${getText(run)} `
            ),
          )}
        </Text>
      )),
  }));
  return <FaqFrame {...frame} entries={entries} />;
}

const styles = StyleSheet.create({ link: { textDecorationLine: "underline" } });
