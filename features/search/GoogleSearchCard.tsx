import { StyleSheet, View } from "react-native";

import { PressableOpacity } from "../../components/PressableOpacity";
import { StoryHeroImageCard } from "../../components/story/StoryHeroImageCard";
import { Text } from "../../components/text/Text";
import { useTranslation } from "../../i18n/useTranslation";
import { useFontSizeName } from "../../theme/useFontSizeName";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { MatchedText } from "./MatchedText";
import type { StorySearchHit } from "./searchIndex";

interface SearchResultProps {
  story: StorySearchHit;
  onCardPress: (pressedCard: { story: StorySearchHit }) => void;
}

/** A story in the search results. */
export function GoogleSearchCard({ story, onCardPress }: SearchResultProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { width, height } = useWindowSizes();
  const { space, corner } = useSpacing();
  const sectionFontSizeName = useFontSizeName({ Small: "h10", Regular: "h9", Large: "h7" });
  const headlineFontSizeName = useFontSizeName({ Small: "h10", Regular: "h8", Large: "h6" });
  const authorFontSizeName = useFontSizeName({ Small: "h9", Regular: "h8", Large: "h6" });
  const { headline = "", imgUrl, authors = [], pagemap, _highlightResult } = story;
  const section = pagemap?.NewsArticle?.[0]?.articleSection;
  const authorHtml = _highlightResult?.authors?.[0]?.value;
  const [authorName] = authors;
  const label = authorName ? t("search:readBy", { headline, author: authorName }) : t("search:read", { headline });

  return (
    <PressableOpacity
      accessibilityLabel={label}
      onPress={() => onCardPress({ story })}
      style={[styles.row, { gap: space.md, marginHorizontal: space.lg, paddingVertical: space.md }]}
    >
      <StoryHeroImageCard
        customUrl={imgUrl?.split("?")[0]}
        style={[styles.image, { maxWidth: 0.4 * Math.min(width, height), borderRadius: corner.small }]}
      />
      <View style={[styles.textColumn, { gap: space.sm }]}>
        {section ? (
          <Text
            variant={`semiBold.${sectionFontSizeName}`}
            tone="accent"
            style={[styles.section, { borderBottomColor: colors.ACCENT.accent11 }]}
          >
            {section}
          </Text>
        ) : null}
        {headline ? (
          <Text numberOfLines={3} variant={`medium.${headlineFontSizeName}`}>
            {headline}
          </Text>
        ) : null}
        {authorHtml ? <MatchedText html={authorHtml} fontSizeName={authorFontSizeName} /> : null}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  image: { width: "40%", aspectRatio: 16 / 9, alignSelf: "flex-start" },
  textColumn: { flex: 1 },
  section: { alignSelf: "flex-start", maxWidth: "100%", borderBottomWidth: 1 },
});
