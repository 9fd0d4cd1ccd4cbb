import { Button } from "../../components/Button";
import { Title } from "../../components/Title";
import { useTranslation } from "../../i18n/useTranslation";
import type { PartRow } from "./followRows";
import { WithCommonListScreenStates } from "./WithCommonListScreenStates";

/** What a follow list has beside its entries: its title, why it is empty, and a way to its next page. */
export function ListPart({ kind, list: { answer, load, more, title = "" } }: PartRow) {
  const { t } = useTranslation();
  if (kind === "title") return <Title value={title} />;
  if (kind === "empty") return <WithCommonListScreenStates answer={answer} onRefresh={() => load({})} />;
  return (
    <Button
      border
      value={t("settings:LoadMore")}
      accessibilityLabel={(answer.loader && more?.loading) || more?.label}
      accessibilityHint={more?.hint}
      loader={answer.loader}
      onClick={() => load({ isInfinite: true })}
    />
  );
}
