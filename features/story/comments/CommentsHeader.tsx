import type { ReactNode, Ref } from "react";
import { StyleSheet, View, type Text as SystemText } from "react-native";

import { ActivityIndicator } from "../../../components/ActivityIndicator";
import { Title } from "../../../components/Title";
import { GetIcon } from "../../../components/icons/GetIcon";
import { OptionsMenu } from "../../../components/overlay/OptionsMenu";
import { Text } from "../../../components/text/Text";
import type { CommentSort } from "../../../data/records/comment";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { PageColumn } from "../PageColumn";

const sortOptions = [
  { key: "asc", label: "comments:oldest" },
  { key: "desc", label: "comments:newest" },
] as const;

interface CommentsHeaderProps {
  ref: Ref<View>;
  headingRef: Ref<SystemText>;
  commentInput: ReactNode;
  count: number;
  /** Null until the user has selected a sort order. */
  sortBy: CommentSort | null;
  /** True while the comments are being loaded in the selected order. */
  isSorting: boolean;
  onSort: (sortBy: CommentSort) => void;
  /** Loading, error or empty state, shown instead of the comments. */
  listPlaceholder: ReactNode;
}

export function CommentsHeader({
  ref,
  headingRef,
  commentInput,
  count,
  sortBy,
  isSorting,
  onSort,
  listPlaceholder,
}: CommentsHeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();
  const selectedSort = sortOptions.find(({ key }) => key === sortBy);
  return (
    <View ref={ref} collapsable={false} style={{ paddingTop: space.xl }}>
      <PageColumn>
        <View style={{ gap: space.md }}>
          <Title ref={headingRef} value={t("comments:title")} />
          {commentInput}
          {count ? (
            <View style={styles.row}>
              <Text variant="medium.h7">{t(count === 1 ? "comments:one" : "comments:many", { n: count })}</Text>
              {isSorting ? <ActivityIndicator /> : null}
              <OptionsMenu
                label={selectedSort ? `${t("textinput:SortBy")}: ${t(selectedSort.label)}` : t("textinput:SortBy")}
                options={sortOptions.map(({ key, label }) => ({ key, label: t(label) }))}
                onSelect={onSort}
              >
                {(isOpen) => (
                  <>
                    <Text variant="regular.h8">{t(selectedSort?.label ?? "textinput:SortBy")} </Text>
                    {GetIcon(isOpen ? "caretup|AntDesign" : "caretdown|AntDesign", colors.NEUTRAL.neutral11, 12)}
                  </>
                )}
              </OptionsMenu>
            </View>
          ) : null}
        </View>
        {listPlaceholder}
      </PageColumn>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
