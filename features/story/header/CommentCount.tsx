import { StyleSheet } from "react-native";

import { ActivityIndicator } from "../../../components/ActivityIndicator";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Text } from "../../../components/text/Text";
import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";

interface CommentCountProps {
  storyId: string | undefined;
  onScrollToComment?: () => void;
}

/** Shows the number of comments. Pressing it scrolls to them. */
export function CommentCount({ storyId = "", onScrollToComment }: CommentCountProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLandscape } = useWindowSizes();
  const { space, corner, minTouchSize } = useSpacing();
  // Only reads the comments from the store. The `Comment` component fetches them.
  const { data, loader } = useQuery(DASHBOARD_REDUCER, {
    key: "GET_STORY_COMMENTS_API",
    filter: storyId,
    requiredKey: ["data", "loader"],
  });
  const commentCount = data?.count ?? 0;

  return (
    <PressableOpacity
      accessibilityLabel={t("comments:many", { n: commentCount })}
      accessibilityHint={t("comments:cardHint")}
      onPress={onScrollToComment}
      style={[
        styles.button,
        {
          width: isLandscape ? "30%" : "60%",
          minHeight: minTouchSize,
          gap: space.sm,
          paddingHorizontal: space.md,
          borderRadius: corner.card,
          borderColor: colors.NEUTRAL.neutral6,
        },
      ]}
    >
      {GetIcon("comment-text-outline|MaterialCommunityIcons", colors.NEUTRAL.neutral11, 22)}
      {loader ? (
        <ActivityIndicator size={12} />
      ) : (
        <Text variant="regular.h7">
          {t(commentCount === 1 ? "comments:cardOne" : "comments:cardMany", { n: commentCount })}
        </Text>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", alignItems: "center", justifyContent: "center", borderWidth: 2 },
});
