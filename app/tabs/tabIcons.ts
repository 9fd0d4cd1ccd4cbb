import type { TabName } from "../../data/records/routes";

export const tabIcons: Readonly<Record<TabName, { icon: string; focusedIcon: string }>> = {
  Home: { icon: "home-outline|Ionicons", focusedIcon: "home|Ionicons" },
  Podcast: { icon: "podcast|FontAwesome", focusedIcon: "podcast|FontAwesome5" },
  Accessibility: { icon: "accessibility-new|MaterialIcons", focusedIcon: "universal-access|FontAwesome5" },
  Menu: { icon: "menu|MaterialCommunityIcons", focusedIcon: "menu-open|MaterialIcons" },
};
