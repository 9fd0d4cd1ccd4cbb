/*
 * Draws the shared look of the FAQ cards from entries whose answers are already rendered elements.
 * The cards turn their own data into `FaqEntry` objects, so language and links are settled before
 * `FaqFrame` gets them. `FaqFrame` lays out the title, the questions and the button, and each
 * `Question` remembers by itself whether it is open.
 */
import { useState, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { PressableOpacity } from "../PressableOpacity";
import { Title } from "../Title";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";

export interface FaqCardProps<Item> {
  /**
   * The only field that depends on `Item`. `FaqFrame` leaves it out and takes `entries` instead,
   * so it can use `never` for the type.
   */
  data: readonly Item[];
  title?: string;
  /** Hides the title, the border and the "View More" button. */
  noTitle?: boolean;
  /** Hides only the "View More" button, not the questions. */
  noView?: boolean;
  /** Called when the user presses "View More". */
  onView?: () => void;
  noPadding?: boolean;
  /** White instead of grey background. */
  white?: boolean;
}

/** Question with its answer, as `FaqFrame` renders them. */
interface FaqEntry {
  /**
   * React key of the question, so it must be unique within a card.
   */
  id: number;
  question: string;
  /** One element per paragraph. */
  answer: readonly ReactNode[];
}

function Question({ question, answer, isLast }: FaqEntry & { isLast: boolean }) {
  const { colors } = useTheme();
  const { space } = useSpacing();
  // Separate for each question, so several can be open at once. A closed answer is not rendered at
  // all.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={isLast ? undefined : { borderBottomWidth: 1, borderBottomColor: colors.border }}>
      <PressableOpacity
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.question, { gap: space.sm }]}
      >
        <Text variant="medium.text" style={styles.text}>
          {question}
        </Text>
        {GetIcon("chevron-down|Feather", colors.NEUTRAL.neutral11, 18)}
      </PressableOpacity>
      {isOpen && answer.length ? <View style={[styles.answer, { gap: space.md }]}>{answer}</View> : null}
    </View>
  );
}

/** Frame of `FaqCard` and `NewFaqCard`: title, expandable questions and "View More" button. */
export function FaqFrame(props: Omit<FaqCardProps<never>, "data"> & { entries: readonly FaqEntry[] }) {
  // `noTitle` wins over `title` and also removes the button, whatever `noView` says. With no
  // entries, the title and the button can still appear.
  const { entries, title, noTitle, noView, onView, noPadding, white } = props;
  const { colors } = useTheme();
  const { t } = useTranslation();
  const { space, corner, minTouchSize } = useSpacing();
  return (
    <View
      style={{
        borderWidth: noTitle ? 0 : 1,
        borderColor: colors.border,
        padding: noPadding ? 0 : space.lg,
        backgroundColor: white ? colors.white : colors.WHITE.W2,
      }}
    >
      {title && !noTitle ? <Title value={title} /> : null}
      {entries.map((entry, index) => (
        <Question key={entry.id} {...entry} isLast={index === entries.length - 1} />
      ))}
      {noTitle || noView ? null : (
        <PressableOpacity
          accessibilityLabel="View More"
          onPress={onView}
          style={[
            styles.viewMore,
            { minHeight: minTouchSize, marginTop: space.lg, borderColor: colors.border, borderRadius: corner.small },
          ]}
        >
          <Text variant="regular.note">{t("common:ViewMore")}</Text>
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * `flexShrink` lets a long question wrap instead of pushing the icon out of the row, and
 * `flex-start` keeps the icon at the first line.
 */
const styles = StyleSheet.create({
  question: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", paddingVertical: 24 },
  text: { flexShrink: 1 },
  answer: { paddingBottom: 24 },
  viewMore: { alignSelf: "center", justifyContent: "center", borderWidth: 1, paddingHorizontal: 24 },
});
