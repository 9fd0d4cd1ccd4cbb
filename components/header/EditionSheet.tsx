import { Animated, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { editionList, type Edition } from "../../theme/appearance/editions";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { Backdrop } from "../overlay/Backdrop";
import { Portal } from "../overlay/Portal";
import { useLayerMotion } from "../overlay/useLayerMotion";
import { Choices } from "../form/Choices";
import { Logo } from "./Logo";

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
        style={[
          styles.panel,
          { top: top + 75, padding: space.edge, backgroundColor: colors.NEUTRAL.neutral1 },
          {
            borderBottomLeftRadius: corner.sheet,
            borderBottomRightRadius: corner.sheet,
            opacity: progress,
            transform: [{ translateY: dropped }],
          },
        ]}
      >
        <Choices
          look="rows"
          label="Edition"
          choices={editionList.map(({ label, product, language }) => ({
            label,
            value: product,
            picture: <Logo language={language} height={wp(8)} />,
          }))}
          chosen={edition}
          onChoose={onChoose}
        />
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
