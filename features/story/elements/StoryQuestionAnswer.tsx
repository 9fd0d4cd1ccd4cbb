import { StyleSheet, View } from "react-native";

import { HtmlText, type HtmlLook } from "../../../components/html/HtmlText";
import { Text } from "../../../components/text/Text";
import type { CmsStoryElement } from "../../../data/records/story";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { useFontStyleHooks } from "../../../theme/useFontStyleHooks";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useReadingLook } from "../useReadingLook";
import type { ElementProps } from "./ElementProps";

const textOf = (value: unknown) => (typeof value === "string" ? value : "");
const kindOf = (element?: CmsStoryElement) => element?.subtype || element?.type;

/** What an element asks, and what it answers: an interview has them in one or one by one. */
function wordsOf(element: CmsStoryElement) {
  const { metadata = {}, text = "" } = element;
  if (kindOf(element) === "q-and-a") return { question: textOf(metadata.question), answer: textOf(metadata.answer) };
  return kindOf(element) === "question" ? { question: text } : { answer: text };
}

function Question({ html, look, onLinkPress }: Parameters<typeof HtmlText>[0]) {
  const { colors } = useTheme();
  const { currFonts } = useFontStyleHooks();
  const { color } = look.text;
  const asked: HtmlLook = {
    ...look,
    text: { ...look.text, fontFamily: currFonts.semiBold, color: colors.red },
    item: { ...look.item, color },
  };
  return <HtmlText html={html} look={asked} onLinkPress={onLinkPress} />;
}

/** A part of an interview. An answer stands in one box with its question. */
export function StoryQuestionAnswer({ element, card }: ElementProps) {
  const { colors } = useTheme();
  const { space, corner } = useRhythm();
  const look = useReadingLook();
  const { question, answer } = wordsOf(element);

  const elements = card["story-elements"] ?? [];
  const before = kindOf(elements[elements.indexOf(element) - 1]);
  const isJoined = question === undefined && (before === "question" || before === "answer");
  const onLinkPress = (url: string) => void onOpenUrl({ url });
  return (
    <View
      style={{
        backgroundColor: colors.secondaryBg,
        marginLeft: space.apart,
        marginTop: isJoined ? -space.edge : 0,
        paddingTop: isJoined ? 0 : space.edge,
        paddingBottom: space.edge,
        paddingLeft: space.part,
        paddingRight: space.edge,
        gap: space.apart,
      }}
    >
      {question === undefined ? null : (
        <>
          <View
            aria-hidden
            style={[
              styles.badge,
              { top: space.edge, left: -space.apart, borderRadius: corner.small, backgroundColor: colors.red },
            ]}
          >
            <Text set="semiBold.h6" style={styles.sign}>
              Q
            </Text>
          </View>
          <Question html={question} look={look} onLinkPress={onLinkPress} />
        </>
      )}
      {answer === undefined ? null : <HtmlText html={answer} look={look} onLinkPress={onLinkPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: "absolute", paddingHorizontal: 10, paddingVertical: 2 },
  sign: { color: "#fff" },
});
