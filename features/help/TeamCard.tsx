import type { DimensionValue } from "react-native";
import { View } from "react-native";

import { AppImage } from "../../components/AppImage";
import { PressableOpacity } from "../../components/PressableOpacity";
import { Text } from "../../components/text/Text";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { pageImages } from "./pageImages";

interface TeamCardProps {
  image?: string;
  name: string;
  role?: string;
  width?: DimensionValue;
  noMargin?: boolean;
  onPress: () => void;
}

/** Card of a single team member. */
export function TeamCard({ image, name, role, width, noMargin, onPress }: TeamCardProps) {
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  return (
    <View
      style={{
        width: width ?? wp(isLandscape ? 30 : 44),
        marginBottom: wp(2),
        marginRight: noMargin ? 0 : wp(5),
        borderRadius: wp(2.7),
        backgroundColor: colors.white,
        boxShadow: `0 ${wp(1)}px ${wp(2)}px rgba(0,0,0,0.1)`,
      }}
    >
      <PressableOpacity
        accessibilityLabel={name}
        accessibilityHint={`Press to view details of ${name}`}
        onPress={onPress}
        style={{ padding: wp(3.8) }}
      >
        <AppImage
          source={image || pageImages.unknownPerson}
          style={{ width: "100%", height: wp(isLandscape ? 25 : 37) }}
        />
        <Text variant="semiBold.h7" style={{ marginTop: wp(6) }}>
          {name}
        </Text>
        {role ? (
          <Text variant="regular.h8" style={{ marginTop: wp(2) }}>
            {role}
          </Text>
        ) : null}
      </PressableOpacity>
    </View>
  );
}
