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
const ENTRY_TOP_MARGIN = 50;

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

  /** Scrolls to the live blog's entry that the user has pressed in the timeline of key events. */
  const onScrollToKeyEvent = ({ id }: CmsCard) => {
    if (!scrollContentRef.current) return;
    cardRefs
      .get(id)
      ?.measureLayout(scrollContentRef.current, (_x, y) =>
        scrollViewRef.current?.scrollTo({ x: 0, y: y - ENTRY_TOP_MARGIN, animated: !isMotionOff }),
      );
  };
  return (
    <TemplateFrame {...props} story={renderedStory}>
      <KeyEvents story={renderedStory} onPressCard={onScrollToKeyEvent} />
    </TemplateFrame>
  );
}
