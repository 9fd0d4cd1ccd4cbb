import { useEffect, useEffectEvent } from "react";

import { LIVE_BLOG_INTERVAL } from "../../../data/config/limits";
import type { CmsCard } from "../../../data/records/story";
import { subscribeToForeground } from "../../../platform/device/appForeground";
import { useInForeground } from "../../../platform/device/useInForeground";
import { useMotionOff } from "../../../theme/useMotionOff";
import { KeyEvents } from "../live/KeyEvents";
import { useScrollAnchoredStory } from "../live/useScrollAnchoredStory";
import { TemplateFrame } from "./TemplateFrame";
import type { TemplateProps } from "./TemplateProps";

/** Space above an entry after scrolling to it, in points. */
const KEY_EVENT_TOP_MARGIN = 50;

/**
 * Template for live blogs. Polls the story while the app is in the foreground, until the editors close the live blog.
 */
export function LiveBlog(props: TemplateProps) {
  const { loader, getStoryDetail, cardRefs, scrollContentRef, scrollViewRef } = props;
  const isMotionOff = useMotionOff();
  const isInForeground = useInForeground();
  const renderedStory = useScrollAnchoredStory(props.story, props);
  const isOngoing = Boolean(props.story.metadata) && props.story.metadata?.["is-closed"] !== true;

  const refetchStory = useEffectEvent(() => {
    if (!loader) getStoryDetail();
  });
  useEffect(() => {
    if (isOngoing) return subscribeToForeground(refetchStory);
  }, [isOngoing]);
  useEffect(() => {
    if (!isOngoing || !isInForeground) return;
    const timer = setInterval(refetchStory, LIVE_BLOG_INTERVAL);
    return () => clearInterval(timer);
  }, [isOngoing, isInForeground]);

  /** Scrolls to an important entry of the live blog after the user has pressed it in the `KeyEvents` timeline. */
  const onScrollToKeyEvent = ({ id }: CmsCard) => {
    if (!scrollContentRef.current) return;
    cardRefs
      .get(id)
      ?.measureLayout(scrollContentRef.current, (_x, y) =>
        scrollViewRef.current?.scrollTo({ x: 0, y: y - KEY_EVENT_TOP_MARGIN, animated: !isMotionOff }),
      );
  };
  return (
    <TemplateFrame {...props} story={renderedStory}>
      <KeyEvents story={renderedStory} onPressCard={onScrollToKeyEvent} />
    </TemplateFrame>
  );
}
