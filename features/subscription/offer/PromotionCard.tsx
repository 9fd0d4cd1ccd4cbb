import { View } from "react-native";

import { Button } from "../../../components/Button";
import { Text } from "../../../components/text/Text";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";

interface PromotionCardProps {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** Another way to support the outlet. */
export function PromotionCard({ title, text, button, onPress }: PromotionCardProps) {
  const { colors } = useTheme();
  const { space, corner } = useRhythm();
  return (
    <View
      style={{
        gap: space.near,
        padding: space.edge,
        borderRadius: corner.card,
        borderWidth: 1,
        borderColor: colors.border,
      }}
    >
      <Text accessibilityRole="header" set="semiBold.text">
        {title}
      </Text>
      <Text set="regular.note" tone="quiet">
        {text}
      </Text>
      <Button padding value={button} onClick={onPress} />
    </View>
  );
}
