import { RequestStates } from "../../components/loading/RequestStates";
import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { PageColumn } from "./PageColumn";

const { Item } = SkeletonPlaceholder;

const lineWidths = ["100%", "96%", "100%", "92%", "60%", "98%", "100%", "94%", "70%"] as const;

interface StoryBodyPlaceholderProps {
  loading: boolean;
  onRefresh: () => void;
}

/** Shown below the header until the story's text has loaded: a skeleton, or an error with a retry button. */
export function StoryBodyPlaceholder({ loading, onRefresh }: StoryBodyPlaceholderProps) {
  const { t } = useTranslation();
  const { space, corner } = useSpacing();

  return (
    <RequestStates
      result={{ loader: loading, httpErrorStatus: 0 }}
      emptyState={null}
      errorState={{ vector: undefined, title: t("app:noStory") }}
      onRefresh={onRefresh}
      skeleton={
        <PageColumn>
          <SkeletonPlaceholder>
            {lineWidths.map((width, index) => (
              <Item key={index} width={width} height={space.md} borderRadius={corner.small} marginTop={space.md} />
            ))}
          </SkeletonPlaceholder>
        </PageColumn>
      }
    />
  );
}
