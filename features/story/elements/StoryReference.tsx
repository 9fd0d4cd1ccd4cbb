import { View } from "react-native";

import { Text } from "../../../components/text/Text";
import { isHindi } from "../../../components/text/lineHeight";
import type { CmsStoryElement } from "../../../data/records/story";
import { onOpenUrl } from "../../../data/utilities/onOpenUrl";
import { getItalicFont } from "../../../theme/typography";
import { useSpacing } from "../../../theme/useSpacing";
import { useStoryFont } from "../../../theme/useStoryFont";
import { useTheme } from "../../../theme/useTheme";
import type { ElementProps } from "./ElementProps";

interface Source {
  name?: string;
  description?: string;
  url?: string;
}

/** Opens the URL of a cited source. */
const handleRefernceUrl = (url?: string) => void onOpenUrl({ url });

function Reference({ citedSource }: { citedSource: CmsStoryElement }) {
  const { colors } = useTheme();
  const storyFont = useStoryFont();
  const { name = "", description, url } = (citedSource.metadata ?? {}) as Source;
  const linkText = description || url;
  const fontFamily = isHindi([name, linkText]) ? storyFont : getItalicFont(storyFont);
  return (
    <Text variant="regular.h8" tone="quiet" style={{ fontFamily }}>
      {name}
      {name && linkText ? " | " : null}
      {linkText ? (
        <Text
          accessibilityRole={url ? "link" : undefined}
          accessibilityLabel={linkText}
          onPress={url ? () => handleRefernceUrl(url) : undefined}
          style={{ color: url ? colors.red : colors.NEUTRAL.neutral11 }}
        >
          {linkText}
        </Text>
      ) : null}
    </Text>
  );
}

/** Lists the story's sources. */
export function StoryReference({ element }: ElementProps) {
  const { space } = useSpacing();
  const citedSources = element["story-elements"] ?? [];
  if (!citedSources.length) return null;
  return (
    <View style={{ gap: space.sm }}>
      {citedSources.map((citedSource) => (
        <Reference key={citedSource.id} citedSource={citedSource} />
      ))}
    </View>
  );
}
