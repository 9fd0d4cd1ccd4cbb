import { StyleSheet, View } from "react-native";

import type { CmsStoryElement } from "../../data/records/story";
import { useTranslation } from "../../i18n/useTranslation";
import { getItalicFont } from "../../theme/typography";
import { useSpacing } from "../../theme/useSpacing";
import { useStoryFont } from "../../theme/useStoryFont";
import { Text } from "../text/Text";

interface ImageCaptionProps {
  /** The element of a story that contains the image, not the whole story. */
  story?: Partial<Pick<CmsStoryElement, "title" | "image-attribution">>;
  leftAlign?: boolean;
  paddingHorizontal?: boolean;
  /** Light text, for a black background. */
  onBlack?: boolean;
}

export function ImageCaption({ story = {}, leftAlign, paddingHorizontal, onBlack }: ImageCaptionProps) {
  const { language } = useTranslation();
  const { space } = useSpacing();
  const storyFont = useStoryFont();
  const { title, "image-attribution": credit } = story;
  if (!title) return null;

  const fontFamily = language === "hi" ? storyFont : getItalicFont(storyFont);
  return (
    <View
      style={[
        styles.row,
        { justifyContent: leftAlign ? "flex-start" : "center", gap: space.sm, paddingTop: space.sm },
        paddingHorizontal && { paddingHorizontal: space.lg },
      ]}
    >
      {leftAlign ? <View style={styles.dot} /> : null}
      <Text
        variant="regular.h8"
        tone="quiet"
        style={[styles.text, { fontFamily, textAlign: leftAlign ? "left" : "center" }, onBlack && styles.onBlack]}
      >
        {credit ? `${title} | ${credit}` : title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "baseline" },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: "#DDDDDD" },
  text: { flexShrink: 1 },
  onBlack: { color: "#d5d8dd" },
});
