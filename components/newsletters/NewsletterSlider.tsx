import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import type { Newsletter } from "../../data/config/newsletters";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { HorizontalScroll } from "../HorizontalScroll";
import { PressableOpacity } from "../PressableOpacity";
import { Title } from "../Title";
import { GetIcon } from "../icons/GetIcon";
import { Text } from "../text/Text";

interface NewsletterSliderProps {
  newsletters: readonly Newsletter[];
  /** Mailing list ids (`list_id`) of the selected newsletters. */
  selectedNewsletters?: readonly string[];
  onSelectNewsletter: (listId: string) => void;
  noPadding?: boolean;
}

function NewsletterCard({
  newsletter,
  isSelected,
  onPress,
}: {
  newsletter: Newsletter;
  isSelected: boolean;
  onPress: () => void;
}) {
  const { colors } = useTheme();
  const { space, corner, scale } = useSpacing();
  const { title, description } = newsletter;
  const accentColor = colors.ACCENT.accent11;
  return (
    <PressableOpacity
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={`Newsletter of ${title}, ${description}`}
      onPress={onPress}
      style={[
        styles.card,
        {
          padding: space.lg,
          gap: space.sm,
          borderRadius: corner.small,
          backgroundColor: colors.secondaryBg,
          borderColor: isSelected ? accentColor : colors.NEUTRAL.neutral7,
        },
      ]}
    >
      <View style={[styles.row, { gap: space.sm }]}>
        <View style={styles.title}>
          <Title value={title} />
        </View>
        <View
          style={[
            styles.badge,
            { width: scale(24), height: scale(24) },
            { borderColor: accentColor, backgroundColor: isSelected ? accentColor : colors.NEUTRAL.neutral2 },
          ]}
        >
          {isSelected ? GetIcon("check|Feather", colors.white, 16) : null}
        </View>
      </View>
      <Text variant="regular.h7">{description}</Text>
    </PressableOpacity>
  );
}

/** Horizontal scroll view of newsletters that the user can select. */
export function NewsletterSlider({
  newsletters,
  selectedNewsletters = [],
  onSelectNewsletter,
  noPadding,
}: NewsletterSliderProps) {
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  const { left, right } = useSafeAreaInsets();
  const width = newsletters.length > 1 ? wp(isLandscape ? 42 : 78) : wp(100) - left - right - 2 * space.lg;
  return (
    <HorizontalScroll itemWidth={width} noPadding={noPadding}>
      {newsletters.map((newsletter) => (
        <NewsletterCard
          key={newsletter.list_id}
          newsletter={newsletter}
          isSelected={selectedNewsletters.includes(newsletter.list_id)}
          onPress={() => onSelectNewsletter(newsletter.list_id)}
        />
      ))}
    </HorizontalScroll>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, borderWidth: 1 },
  row: { flexDirection: "row", alignItems: "flex-start" },
  title: { flex: 1 },
  badge: { borderRadius: 99, borderWidth: 1, alignItems: "center", justifyContent: "center" },
});
