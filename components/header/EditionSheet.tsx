import { Animated, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { editionList, type Edition } from "../../theme/appearance/editions";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { Backdrop } from "../overlay/Backdrop";
import { Portal } from "../overlay/Portal";
import { useLayerMotion } from "../overlay/useLayerMotion";
import { Logo } from "./Logo";
import { RadioButton } from "./RadioButton";

interface EditionSheetProps {
  edition?: Edition;
  onChoose: (edition: Edition) => void;
  onClose: () => void;
}

function Editions({ edition, onChoose, onClose }: EditionSheetProps) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space, corner } = useRhythm();
  const { top } = useSafeAreaInsets();
  const { progress } = useLayerMotion();
  const dropped = progress.interpolate({ inputRange: [0, 1], outputRange: [-space.part, 0] });

  return (
    <>
      <Backdrop
        progress={progress}
        color="#0000004d"
        onPress={onClose}
        accessibilityLabel="Close Modal"
        accessibilityHint="Closes the Product Modal"
      />
      <Animated.View
        role="radiogroup"
        accessibilityLabel="Edition"
        style={[
          styles.panel,
          { top: top + 75, padding: space.edge, gap: space.apart, backgroundColor: colors.NEUTRAL.neutral1 },
          {
            borderBottomLeftRadius: corner.sheet,
            borderBottomRightRadius: corner.sheet,
            opacity: progress,
            transform: [{ translateY: dropped }],
          },
        ]}
      >
        {editionList.map(({ label, product, language }) => (
          <RadioButton key={product} label={label} isSelected={product === edition} onPress={() => onChoose(product)}>
            <Logo language={language} height={wp(8)} />
          </RadioButton>
        ))}
      </Animated.View>
    </>
  );
}

/** Hangs from the header and lets the reader choose the English or the Hindi edition. */
export function EditionSheet({ visible, ...editionsProps }: EditionSheetProps & { visible: boolean }) {
  return (
    <Portal visible={visible} label="Editions" onBack={editionsProps.onClose}>
      <Editions {...editionsProps} />
    </Portal>
  );
}

const styles = StyleSheet.create({ panel: { position: "absolute", left: 0, right: 0 } });
