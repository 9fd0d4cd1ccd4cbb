import { AnswerStates } from "../../components/loading/AnswerStates";
import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { PageColumn } from "./PageColumn";

const { Item } = SkeletonPlaceholder;

const lines = ["100%", "96%", "100%", "92%", "60%", "98%", "100%", "94%", "70%"] as const;

interface MissingTextProps {
  loading: boolean;
  onRefresh: () => void;
}

/** Under a story's header while its card is all that is known of it: the shape of the text, or why there is none. */
export function MissingText({ loading, onRefresh }: MissingTextProps) {
  const { t } = useTranslation();
  const { space, corner } = useRhythm();

  return (
    <AnswerStates
      answer={{ loader: loading, failedWith: 0 }}
      nothing={null}
      failed={{ vector: undefined, title: t("app:noStory") }}
      onRefresh={onRefresh}
      skeleton={
        <PageColumn>
          <SkeletonPlaceholder>
            {lines.map((width, index) => (
              <Item
                key={index}
                width={width}
                height={space.apart}
                borderRadius={corner.small}
                marginTop={space.apart}
              />
            ))}
          </SkeletonPlaceholder>
        </PageColumn>
      }
    />
  );
}
