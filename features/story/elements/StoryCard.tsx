import { View } from "react-native";

import { SafetyNet } from "../../../components/SafetyNet";
import type { CmsStoryElement } from "../../../data/records/story";
import { useRhythm } from "../../../theme/useRhythm";
import { rendererOf } from ".";
import type { ElementProps } from "./ElementProps";

export interface StoryCardProps extends Pick<ElementProps, "story" | "card" | "isSubscribbedUser"> {
  /** The card has a sign of its own beside it, such as its number in a list. */
  hasSign?: boolean;
  /** It stands above the cards already. */
  elementAbove?: CmsStoryElement;
}

/** One card of a story: its elements in order, each drawn by the renderer of its kind. */
export function StoryCard({ card, elementAbove, hasSign = false, ...given }: StoryCardProps) {
  const { space } = useRhythm();
  const elements = (card["story-elements"] ?? []).filter((element) => element !== elementAbove);
  return (
    <View style={{ gap: space.edge }}>
      {elements.map((element, index) => {
        const Element = rendererOf(element);
        const isSameKind = ({ type, subtype }: typeof element) =>
          (subtype || type) === (element.subtype || element.type);
        const count = elements.slice(0, index + 1).filter(isSameKind).length;
        return (
          <SafetyNet key={element.id ?? index} shows={element}>
            <Element {...given} card={card} element={element} count={count} isBesideSign={hasSign && index === 0} />
          </SafetyNet>
        );
      })}
    </View>
  );
}
