import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GetIcon } from "../../components/icons/GetIcon";
import { Text } from "../../components/text/Text";
import { MoEngage } from "../../data/engagement/MoEngage";
import type { TabName } from "../../data/records/routes";
import { tabBarHeight } from "../../data/state/globalState";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { useWindowSizes } from "../../theme/useWindowSizes";
import { tabIcons } from "./tabIcons";

/** The whole tab bar at the bottom of the screen, with all of its tabs. */
export function BottomTab({ state, descriptors, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { wp, isLandscape } = useWindowSizes();
  const { scale } = useSpacing();
  const { left, right, bottom } = useSafeAreaInsets();

  const openTab = (name: string, key: string, isFocused: boolean, params?: object) => {
    MoEngage.captureEvent(MoEngage.Events.BOTTOM_TAB_CHANGE, { tabsSelected: name });
    const event = navigation.emit({ type: "tabPress", target: key, canPreventDefault: true });
    if (!isFocused && !event.defaultPrevented) navigation.navigate(name, params, { merge: true });
  };

  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => tabBarHeight.set(nativeEvent.layout.height)}
      style={[
        styles.bar,
        { paddingLeft: left, paddingRight: right, paddingBottom: bottom },
        { backgroundColor: colors.headerColor, borderTopColor: colors.NEUTRAL.neutral5 },
      ]}
    >
      {state.routes.map(({ key, name, params }, index) => {
        const isFocused = index === state.index;
        const { tabBarAccessibilityLabel: label = name, tabBarButtonTestID: testID } = descriptors[key]?.options ?? {};
        const { icon, focusedIcon } = tabIcons[name as TabName];
        const color = isFocused ? colors.ACCENT.accent11 : colors.NEUTRAL.neutral11;
        return (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={isFocused}
            accessibilityLabel={isFocused ? `${label}, Selected` : label}
            accessibilityHint={isFocused ? `You're on the ${label} tab` : `Opens up ${label} tab`}
            testID={testID}
            onPress={() => openTab(name, key, isFocused, params)}
            onLongPress={() => navigation.emit({ type: "tabLongPress", target: key })}
            style={styles.tab}
          >
            <View
              style={[styles.pill, { minHeight: scale(35) }, isFocused && { backgroundColor: colors.ACCENT.accent3 }]}
            >
              {GetIcon(isFocused ? focusedIcon : icon, color, isLandscape ? { exact: wp(3) } : 24.5)}
            </View>
            <Text
              numberOfLines={1}
              variant="bold.h9"
              style={[styles.label, { color, fontSize: wp(isLandscape ? 1.3 : 3) }]}
            >
              {t(`bottomTab:${name as TabName}`)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", borderTopWidth: StyleSheet.hairlineWidth },
  tab: { flex: 1, alignItems: "center", paddingVertical: 6, gap: 2 },
  pill: { width: "70%", borderRadius: 99, alignItems: "center", justifyContent: "center" },
  label: { textAlign: "center" },
});
