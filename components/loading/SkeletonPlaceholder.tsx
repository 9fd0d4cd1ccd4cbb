import { LinearGradient } from "expo-linear-gradient";
import {
  Children,
  createContext,
  isValidElement,
  useContext,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactNode,
} from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { LoopingAnimation } from "../../platform/screen/LoopingAnimation";
import { useMotionOff } from "../../theme/useMotionOff";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";

const SWEEP_DURATION_MS = 1200;

type ItemProps = PropsWithChildren<ViewStyle>;
/** One shape: its properties are its style. */
const Item = ({ children, ...style }: ItemProps) => <View style={style}>{children}</View>;
Item.displayName = "SkeletonPlaceholderItem";

const PlaceholderContext = createContext<View | null>(null);

/** Every box carries its part of one band of light that crosses the whole placeholder. */
function SkeletonBox({ style }: { style: StyleProp<ViewStyle> }) {
  const placeholder = useContext(PlaceholderContext);
  const { colors } = useTheme();
  const { width } = useWindowSizes();
  const isMotionOff = useMotionOff();
  const box = useRef<View>(null);
  const [left, setLeft] = useState<number>();

  const measure = () => {
    if (placeholder) box.current?.measureLayout(placeholder, setLeft, () => setLeft(0));
  };
  const light = colors.secondaryLoader;
  const clear = `${light}00`;

  return (
    <View ref={box} onLayout={measure} style={[style, styles.box, { backgroundColor: colors.loaderBg }]}>
      {left === undefined || isMotionOff ? null : (
        <LoopingAnimation
          property="translateX"
          values={[-width - left, width - left]}
          duration={SWEEP_DURATION_MS}
          style={[styles.light, { width }]}
        >
          <LinearGradient
            colors={[clear, light, clear]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.fill}
          />
        </LoopingAnimation>
      )}
    </View>
  );
}

function renderBoxes(children: ReactNode): ReactNode {
  return Children.map(children, (child) => {
    if (!isValidElement<{ style?: StyleProp<ViewStyle>; children?: ReactNode }>(child)) return null;
    const { children: inner, ...properties } = child.props;
    const style = child.type === Item ? (properties as ViewStyle) : properties.style;
    if (Children.count(inner)) return <View style={style}>{renderBoxes(inner)}</View>;
    return <SkeletonBox style={style} />;
  });
}

/** Shows the shape of what comes, as grey boxes with light passing over them. Screen readers find one word for it. */
export function SkeletonPlaceholder({ children }: PropsWithChildren) {
  const [placeholder, setPlaceholder] = useState<View | null>(null);
  return (
    <View ref={setPlaceholder} accessible accessibilityRole="progressbar" accessibilityLabel="Loading, please wait">
      <PlaceholderContext value={placeholder}>{renderBoxes(children)}</PlaceholderContext>
    </View>
  );
}
SkeletonPlaceholder.Item = Item;

const styles = StyleSheet.create({
  box: { overflow: "hidden" },
  light: { position: "absolute", top: 0, bottom: 0, left: 0 },
  fill: { flex: 1 },
});
