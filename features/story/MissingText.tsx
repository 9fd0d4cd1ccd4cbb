import { useOnline } from "../../data/state/useOnline";
import { View } from "react-native";

import { EmptyState } from "../../components/loading/EmptyState";
import { SkeletonPlaceholder } from "../../components/loading/SkeletonPlaceholder";
import { TryAgain } from "../../components/loading/TryAgain";
import { useTranslation } from "../../i18n/useTranslation";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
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
  const isOnline = useOnline();
  const { colors } = useTheme();
  const { space, corner } = useRhythm();

  if (!isOnline || !loading)
    return (
      <View style={{ padding: space.edge }}>
        {!isOnline ? (
          <EmptyState title={t("frontPage:offlineTitle")} />
        ) : (
          <TryAgain title={t("app:noStory")} onRefresh={onRefresh} />
        )}
      </View>
    );

  return (
    <PageColumn>
      <SkeletonPlaceholder backgroundColor={colors.loaderBg} highlightColor={colors.secondaryLoader}>
        {lines.map((width, index) => (
          <Item key={index} width={width} height={space.apart} borderRadius={corner.small} marginTop={space.apart} />
        ))}
      </SkeletonPlaceholder>
    </PageColumn>
  );
}
