import { usePodcastHistoryHook } from "../../../data/hooksIndex";
import { useUserStatus } from "../../../data/session/useUserStatus";
import { useTranslation } from "../../../i18n/useTranslation";
import { EpisodeScroll } from "./EpisodeScroll";
import { Section } from "./Section";
import type { TabProps } from "./TabProps";

interface RecentlyPlayedRowProps extends Pick<TabProps, "actions" | "onPressEpisodeCard"> {
  /** Opens the complete history. */
  onViewAll: () => void;
}

export function RecentlyPlayedRow({ onViewAll, ...scrollProps }: RecentlyPlayedRowProps) {
  const { t } = useTranslation();
  const { isSignedIn } = useUserStatus();
  const { historyList } = usePodcastHistoryHook();
  const { items } = historyList.data;
  return isSignedIn && items.length ? (
    <Section title={t("podcast:RecentlyPlayed")} viewAllLabel={t("podcast:viewHistory")} onViewAll={onViewAll}>
      <EpisodeScroll {...scrollProps} episodes={items} rowCount={1} />
    </Section>
  ) : null;
}
