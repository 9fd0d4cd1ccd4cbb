import { View } from "react-native";

import { SectionErrorBoundary } from "../../../components/SectionErrorBoundary";
import type { CmsStoryElement } from "../../../data/records/story";
import { useSpacing } from "../../../theme/useSpacing";
import type { ElementProps } from "./ElementProps";
import { getElementComponent } from ".";

export interface StoryCardProps extends Pick<ElementProps, "story" | "card" | "isSubscribbedUser"> {
  /** True if a marker, such as a list number, is shown next to the card. */
  hasMarker?: boolean;
  /** Element that the template already shows above the headline, so it isn't repeated in the text. */
  excludedElement?: CmsStoryElement;
}

/** Renders a card: a part of the story's text that groups elements such as paragraphs and images. */
export function StoryCard({ card, excludedElement, hasMarker = false, ...sharedProps }: StoryCardProps) {
  const { space } = useSpacing();
  const elements = (card["story-elements"] ?? []).filter((element) => element !== excludedElement);
  return (
    <View style={{ gap: space.lg }}>
      {elements.map((element, index) => {
        const ElementComponent = getElementComponent(element);
        const isSameKind = ({ type, subtype }: typeof element) =>
          (subtype || type) === (element.subtype || element.type);
        const positionAmongSameKind = elements.slice(0, index + 1).filter(isSameKind).length;
        return (
          <SectionErrorBoundary key={element.id ?? index} resetKey={element}>
            <ElementComponent
              {...sharedProps}
              card={card}
              element={element}
              count={positionAmongSameKind}
              isBesideMarker={hasMarker && index === 0}
            />
          </SectionErrorBoundary>
        );
      })}
    </View>
  );
}
