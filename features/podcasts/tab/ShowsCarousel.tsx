import { HorizontalScroll } from "../../../components/HorizontalScroll";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { PodcastCover } from "../../../components/podcast/PodcastCover";
import { Text } from "../../../components/text/Text";
import { PODCAST_SHOW_ORDER } from "../../../data/config/podcastShows";
import type { PodcastShow } from "../../../data/records/podcast";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { Section } from "./Section";

interface PodcastShowTileProps {
  show: PodcastShow;
  size: number;
  /** Opens the page of the podcast show that the user has pressed. */
  onShowPress: (show: PodcastShow) => void;
}

/** Cover and title of a podcast show. */
function ShowTile({ show, size, onShowPress }: PodcastShowTileProps) {
  const { space } = useSpacing();
  return (
    <PressableOpacity accessibilityLabel={show.title} onPress={() => onShowPress(show)} style={{ gap: space.sm }}>
      <PodcastCover url={show.cover} size={size} />
      <Text numberOfLines={1} variant="medium.h8">
        {show.title}
      </Text>
    </PressableOpacity>
  );
}

const getCarouselPosition = ({ title }: PodcastShow) => {
  const index = PODCAST_SHOW_ORDER.indexOf(title);
  return index < 0 ? PODCAST_SHOW_ORDER.length : index;
};

/** Shows podcasts in a horizontal scroll view, featured ones first. */
export function ShowsCarousel({
  shows,
  onShowPress,
}: Pick<PodcastShowTileProps, "onShowPress"> & { shows: readonly PodcastShow[] }) {
  const { t } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const size = wp(isLandscape ? 15 : 29);
  return (
    <Section title={t("podcast:AllShows")}>
      <HorizontalScroll itemWidth={size}>
        {[...shows]
          .sort((a, b) => getCarouselPosition(a) - getCarouselPosition(b))
          .map((show) => (
            <ShowTile key={show.id} show={show} size={size} onShowPress={onShowPress} />
          ))}
      </HorizontalScroll>
    </Section>
  );
}
