import { HorizontalScroll } from "../../../components/HorizontalScroll";
import { DownloadedEpisode } from "../../../components/podcast/DownloadedEpisode";
import { useAllDownloads } from "../../../data/state/useAllDownloads";
import { useTranslation } from "../../../i18n/useTranslation";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { Section } from "./Section";
import type { TabProps } from "./TabProps";

/** Lists the downloads in a horizontal scroll view. */
export function DownloadsRow({ actions, onPressEpisodeCard }: Pick<TabProps, "actions" | "onPressEpisodeCard">) {
  const { t } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const episodes = useAllDownloads();
  return episodes.length ? (
    <Section title={t("podcast:DownloadsCaps")}>
      <HorizontalScroll itemWidth={wp(isLandscape ? 44 : 82)}>
        {episodes.map((episode) => (
          <DownloadedEpisode
            key={episode.id}
            hideBorderBottom
            episode={episode}
            onPlayIconClick={actions.onPlayIconClick}
            onCardPress={onPressEpisodeCard}
          />
        ))}
      </HorizontalScroll>
    </Section>
  ) : null;
}
