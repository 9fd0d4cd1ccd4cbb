import { Animated, StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { editionList, type Edition } from "../../theme/appearance/editions";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { RadioGroup } from "../form/RadioGroup";
import { Backdrop } from "../overlay/Backdrop";
import { Portal } from "../overlay/Portal";
import { useLayerAnimation } from "../overlay/useLayerAnimation";
import { Logo } from "./Logo";

interface EditionSheetProps {
  edition?: Edition;
  onSelect: (edition: Edition) => void;
  onClose: () => void;
}

function EditionList({ edition, onSelect, onClose }: EditionSheetProps) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space, corner } = useSpacing();
  const { top, left, right } = useSafeAreaInsets();
  const { progress } = useLayerAnimation();
  const entranceOffset = progress.interpolate({ inputRange: [0, 1], outputRange: [-space.xl, 0] });

  return (
    <>
      <Backdrop
        opacity={progress}
        color="#0000004d"
        onPress={onClose}
        accessibilityLabel="Close Modal"
        accessibilityHint="Closes the Product Modal"
      />
      <Animated.View
        style={[
          styles.panel,
          { top: top + 75, backgroundColor: colors.NEUTRAL.neutral1 },
          { padding: space.lg, paddingLeft: left + space.lg, paddingRight: right + space.lg },
          {
            borderBottomLeftRadius: corner.sheet,
            borderBottomRightRadius: corner.sheet,
            opacity: progress,
            transform: [{ translateY: entranceOffset }],
          },
        ]}
      >
        <RadioGroup
          variant="rows"
          label="Edition"
          options={editionList.map(({ label, id, language }) => ({
            label,
            value: id,
            image: <Logo language={language} height={wp(8)} />,
          }))}
          selected={edition}
          onSelect={onSelect}
        />
      </Animated.View>
    </>
  );
}

/** Panel below the header to switch between the English and the Hindi edition. */
export function EditionSheet({ visible, ...listProps }: EditionSheetProps & { visible: boolean }) {
  return (
    <Portal visible={visible} label="Editions" onBack={listProps.onClose}>
      <EditionList {...listProps} />
    </Portal>
  );
}

const styles = StyleSheet.create({ panel: { position: "absolute", left: 0, right: 0 } });
