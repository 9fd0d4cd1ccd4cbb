import { StyleSheet, View } from "react-native";

import { HtmlText, type HtmlStyles } from "../../../components/html/HtmlText";
import { Text } from "../../../components/text/Text";
import type { CmsStoryElement } from "../../../data/records/story";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useStoryHtmlStyles } from "../useStoryHtmlStyles";
import type { ElementProps } from "./ElementProps";

const toText = (value: unknown) => (typeof value === "string" ? value : "");
const getElementType = (element?: CmsStoryElement) => element?.subtype || element?.type;

/** Returns the element's question, its answer or both. */
function getQuestionAndAnswer(element: CmsStoryElement) {
  const { metadata = {}, text = "" } = element;
  if (getElementType(element) === "q-and-a")
    return { question: toText(metadata.question), answer: toText(metadata.answer) };
  return getElementType(element) === "question" ? { question: text } : { answer: text };
}

function Question({ html, htmlStyles, onLinkPress }: Parameters<typeof HtmlText>[0]) {
  const { colors } = useTheme();
  const { currFonts } = useFontStyleHooks();
  const { color } = htmlStyles.text;
  const questionStyles: HtmlStyles = {
    ...htmlStyles,
    text: { ...htmlStyles.text, fontFamily: currFonts.semiBold, color: colors.red },
    listItem: { ...htmlStyles.listItem, color },
  };
  return <HtmlText html={html} htmlStyles={questionStyles} onLinkPress={onLinkPress} />;
}

/** Renders a question, an answer or both. An answer appears in the same box as the question or answer above it. */
export function StoryQuestionAnswer({ element, card }: ElementProps) {
  const { colors } = useTheme();
  const { space, corner } = useSpacing();
  const htmlStyles = useStoryHtmlStyles();
  const { question, answer } = getQuestionAndAnswer(element);

  const elements = card["story-elements"] ?? [];
  const previousElementType = getElementType(elements[elements.indexOf(element) - 1]);
  const isJoinedToPrevious =
    question === undefined && (previousElementType === "question" || previousElementType === "answer");
  const onLinkPress = (url: string) => void onOpenUrl({ url });
  return (
    <View
      style={{
        backgroundColor: colors.secondaryBg,
        marginLeft: space.md,
        marginTop: isJoinedToPrevious ? -space.lg : 0,
        paddingTop: isJoinedToPrevious ? 0 : space.lg,
        paddingBottom: space.lg,
        paddingLeft: space.xl,
        paddingRight: space.lg,
        gap: space.md,
      }}
    >
      {question === undefined ? null : (
        <>
          <View
            aria-hidden
            style={[
              styles.badge,
              { top: space.lg, left: -space.md, borderRadius: corner.small, backgroundColor: colors.red },
            ]}
          >
            <Text variant="semiBold.h6" style={styles.badgeText}>
              Q
            </Text>
          </View>
          <Question html={question} htmlStyles={htmlStyles} onLinkPress={onLinkPress} />
        </>
      )}
      {answer === undefined ? null : <HtmlText html={answer} htmlStyles={htmlStyles} onLinkPress={onLinkPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: "absolute", paddingHorizontal: 10, paddingVertical: 2 },
  badgeText: { color: "#fff" },
});
