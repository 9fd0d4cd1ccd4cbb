import { useNavigation } from "@react-navigation/native";

import { PodcastCover } from "../../../components/podcast/PodcastCover";
import { Press } from "../../../components/Press";
import { PromotionBanner } from "../../../components/PromotionBanner";
import { Strip } from "../../../components/Strip";
import { Text } from "../../../components/text/Text";
import { PODCAST_SHOW_ORDER } from "../../../data/config/podcastShows";
import { MoEngage } from "../../../data/engagement/MoEngage";
import { useUserSubscriptionsHook } from "../../../data/hooksIndex";
import type { PodcastShow } from "../../../data/records/podcast";
import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { Section } from "./Section";

const promotions = {
  login: {
    title: "homePage:podHeaderNotLoggedIn",
    text: "homePage:podNotLoggedIn",
    button: "homePage:podNotLoggedInBtn",
    route: "Auth",
  },
  subscribe: {
    title: "homePage:podHeaderLoggedbutNotSub",
    text: "homePage:podLoggedbutNotSub",
    button: "homePage:podLoggedbutNotSubBtn",
    route: "Subscribe",
  },
} as const;

/** What listeners still lack: a login, or a subscription. */
export function ListenerPromotion() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { isLoggedIn, isAXLoggedIn } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["isLoggedIn", "isAXLoggedIn"] });
  const { userSubscriptions } = useUserSubscriptionsHook({ type: "list" });
  const isGuest = !isLoggedIn && !isAXLoggedIn;
  const hasNone = !userSubscriptions.loader && userSubscriptions.lastUpdated && !userSubscriptions.data.length;
  const event = isGuest ? "login" : isLoggedIn && isAXLoggedIn && hasNone ? "subscribe" : null;
  if (!event) return null;

  const { title, text, button, route } = promotions[event];
  const handlePromotion = () => {
    navigate(route);
    MoEngage.captureEvent(MoEngage.Events.CLICKED_SUBSCRIBE_BANNER, { event, screenName: "Podcast" });
  };
  return <PromotionBanner title={t(title)} text={t(text)} button={t(button)} onPress={handlePromotion} />;
}

interface ShowTileProps {
  show: PodcastShow;
  size: number;
  onShowPress: (show: PodcastShow) => void;
}

function ShowTile({ show, size, onShowPress }: ShowTileProps) {
  const { space } = useRhythm();
  return (
    <Press accessibilityLabel={show.title} onPress={() => onShowPress(show)} style={{ gap: space.near }}>
      <PodcastCover url={show.cover} size={size} />
      <Text numberOfLines={1} set="medium.h8">
        {show.title}
      </Text>
    </Press>
  );
}

const placeOf = ({ title }: PodcastShow) => {
  const place = PODCAST_SHOW_ORDER.indexOf(title);
  return place < 0 ? PODCAST_SHOW_ORDER.length : place;
};

/** The shows side by side, the outlet's chosen ones first. */
export function ShowsCarousel({
  shows,
  onShowPress,
}: Pick<ShowTileProps, "onShowPress"> & { shows: readonly PodcastShow[] }) {
  const { t } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const size = wp(isLandscape ? 15 : 29);
  return (
    <Section title={t("podcast:AllShows")}>
      <Strip width={size}>
        {[...shows]
          .sort((a, b) => placeOf(a) - placeOf(b))
          .map((show) => (
            <ShowTile key={show.id} show={show} size={size} onShowPress={onShowPress} />
          ))}
      </Strip>
    </Section>
  );
}
