import { useNavigation } from "@react-navigation/native";
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { ActivityIndicator } from "../../components/ActivityIndicator";
import { StableScrollView } from "../../components/StableScrollView";
import { HtmlText, type HtmlStyles } from "../../components/html/HtmlText";
import { useHtmlStyles } from "../../components/html/useHtmlStyles";
import { Text } from "../../components/text/Text";
import { onOpenUrl } from "../../data/utilities/onOpenUrl";
import { useTranslation } from "../../i18n/useTranslation";
import { palettes } from "../../theme/palettes/palettes";
import { escapeMarkup } from "./sanitizeHtml";
import { useArticle, type ArticleOptions } from "./useArticle";

interface ArticleBodyProps {
  title?: string | null;
  titleStyle?: StyleProp<TextStyle>;
  paragraphStyle?: TextStyle;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

interface LoaderProps {
  /** View to show while the article loads, instead of the default spinner. */
  renderLoader?: ReactNode;
  loadingContainerStyle?: StyleProp<ViewStyle>;
  indicatorProps?: ComponentProps<typeof ActivityIndicator>;
}

interface ReadabilityViewProps extends Omit<ArticleOptions, "errorPage">, ArticleBodyProps, LoaderProps {
  /** HTML to show if no article is found. By default, an error message with the URL. */
  errorPage?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Always uses the light palette, because the article has a white background in dark mode, too. */
const { NEUTRAL, ACCENT } = palettes.LIGHT;
const TEXT_COLOUR = NEUTRAL.neutral12;

function ArticleBody({
  title,
  titleStyle,
  paragraphStyle,
  contentContainerStyle,
  cleanHtmlSource,
}: ArticleBodyProps & {
  /** Cleaned HTML of the article, or an error page. */
  cleanHtmlSource: string;
}) {
  const navigation = useNavigation();
  const { text, heading, link, ...otherStyles } = useHtmlStyles({ text: "h6", heading: "h4" });
  const textStyle = { ...text, color: TEXT_COLOUR, ...paragraphStyle };
  const htmlStyles: HtmlStyles = {
    ...otherStyles,
    text: textStyle,
    heading: { ...heading, color: TEXT_COLOUR, fontSize: textStyle.fontSize * 1.2, lineHeight: undefined },
    link: { ...link, color: ACCENT.accent11, textDecorationColor: ACCENT.accent8 },
    listItem: {},
    accentColor: ACCENT.accent11,
  };
  return (
    <StableScrollView
      accessible={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    >
      {title ? (
        <Text accessibilityRole="header" style={[styles.title, { fontFamily: heading.fontFamily }, titleStyle]}>
          {title}
        </Text>
      ) : null}
      <HtmlText
        html={cleanHtmlSource}
        htmlStyles={htmlStyles}
        onLinkPress={(url) => void onOpenUrl({ url, navigation, isOpenInCustomWV: true })}
      />
    </StableScrollView>
  );
}

function Loader({ renderLoader, loadingContainerStyle, indicatorProps }: LoaderProps) {
  return (
    renderLoader ?? (
      <View style={[styles.loader, loadingContainerStyle]}>
        <ActivityIndicator color={ACCENT.accent11} size={30} {...indicatorProps} />
      </View>
    )
  );
}

/** Renders the article of a web page as native text, without the rest of the page. */
export function ReadabilityView({ containerStyle, ...props }: ReadabilityViewProps) {
  const { t } = useTranslation();
  const errorText = escapeMarkup(t("reader:unreadable", { url: props.url }));
  const cleanHtmlSource = useArticle({ errorPage: `<h1>${errorText}</h1>`, ...props });
  return (
    <View style={[styles.page, containerStyle]}>
      {cleanHtmlSource ? <ArticleBody {...props} cleanHtmlSource={cleanHtmlSource} /> : <Loader {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 8 },
  title: { color: TEXT_COLOUR, marginVertical: 10 },
  loader: { flex: 1, justifyContent: "center" },
});
