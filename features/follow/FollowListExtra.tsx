import { Button } from "../../components/Button";
import { Title } from "../../components/Title";
import { useTranslation } from "../../i18n/useTranslation";
import { WithCommonListScreenStates } from "./WithCommonListScreenStates";
import type { ExtraRow } from "./toFollowRows";

/** Renders the rows of a list that aren't entries: its title, its empty state, and a button for the next page. */
export function FollowListExtra({ kind, list: { result, fetchPage, loadMoreButtonTexts, title = "" } }: ExtraRow) {
  const { t } = useTranslation();
  if (kind === "title") return <Title value={title} />;
  if (kind === "empty") return <WithCommonListScreenStates result={result} onRefresh={() => fetchPage({})} />;
  return (
    <Button
      border
      value={t("settings:LoadMore")}
      accessibilityLabel={(result.loader && loadMoreButtonTexts?.loading) || loadMoreButtonTexts?.label}
      accessibilityHint={loadMoreButtonTexts?.hint}
      loader={result.loader}
      onClick={() => fetchPage({ isInfinite: true })}
    />
  );
}
