import type { ReactNode, Ref } from "react";
import { StyleSheet, View, type Text as SystemText } from "react-native";

import { ActivityIndicator } from "../../../components/ActivityIndicator";
import { GetIcon } from "../../../components/icons/GetIcon";
import { OptionsMenu } from "../../../components/overlay/OptionsMenu";
import { Text } from "../../../components/text/Text";
import { Title } from "../../../components/Title";
import type { CommentSort } from "../../../data/records/comment";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { PageColumn } from "../PageColumn";

const sorts = [
  { key: "asc", label: "comments:oldest" },
  { key: "desc", label: "comments:newest" },
] as const;

interface CommentsHeadProps {
  ref: Ref<View>;
  heading: Ref<SystemText>;
  /** The field for a new comment. */
  input: ReactNode;
  count: number;
  /** The order that the reader chose. */
  sortBy: CommentSort | null;
  isSorting: boolean;
  onSort: (sortBy: CommentSort) => void;
  /** In place of the list while there is none. */
  states: ReactNode;
}

/** What stands above the comments. */
export function CommentsHead({ ref, heading, input, count, sortBy, isSorting, onSort, states }: CommentsHeadProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useRhythm();
  const chosen = sorts.find(({ key }) => key === sortBy);
  return (
    <View ref={ref} collapsable={false} style={{ paddingTop: space.part }}>
      <PageColumn>
        <View style={{ gap: space.apart }}>
          <Title ref={heading} value={t("comments:title")} />
          {input}
          {count ? (
            <View style={styles.row}>
              <Text set="medium.h7">{t(count === 1 ? "comments:one" : "comments:many", { n: count })}</Text>
              {isSorting ? <ActivityIndicator /> : null}
              <OptionsMenu
                label={chosen ? `${t("textinput:SortBy")}: ${t(chosen.label)}` : t("textinput:SortBy")}
                options={sorts.map(({ key, label }) => ({ key, label: t(label) }))}
                onChoose={onSort}
              >
                {(isOpen) => (
                  <>
                    <Text set="regular.h8">{t(chosen?.label ?? "textinput:SortBy")} </Text>
                    {GetIcon(isOpen ? "caretup|AntDesign" : "caretdown|AntDesign", colors.NEUTRAL.neutral11, 12)}
                  </>
                )}
              </OptionsMenu>
            </View>
          ) : null}
        </View>
        {states}
      </PageColumn>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
