import { View } from "react-native";

import { Button } from "../../../components/Button";
import { Text } from "../../../components/text/Text";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";

interface PromotionCardProps {
  title: string;
  text: string;
  buttonLabel: string;
  onPress: () => void;
}

/** Promotes another offer, such as gift subscriptions. */
export function PromotionCard({ title, text, buttonLabel, onPress }: PromotionCardProps) {
  const { colors } = useTheme();
  const { space, corner } = useSpacing();
  return (
    <View
      style={{
        gap: space.sm,
        padding: space.lg,
        borderRadius: corner.card,
        borderWidth: 1,
        borderColor: colors.border,
      }}
    >
      <Text accessibilityRole="header" variant="semiBold.text">
        {title}
      </Text>
      <Text variant="regular.note" tone="quiet">
        {text}
      </Text>
      <Button padding value={buttonLabel} onClick={onPress} />
    </View>
  );
}
