import type { TabName } from "../../data/records/routes";

export const tabIcons: Readonly<Record<TabName, { icon: string; focused: string }>> = {
  Home: { icon: "home-outline|Ionicons", focused: "home|Ionicons" },
  Podcast: { icon: "podcast|FontAwesome", focused: "podcast|FontAwesome5" },
  Accessibility: { icon: "accessibility-new|MaterialIcons", focused: "universal-access|FontAwesome5" },
  Menu: { icon: "menu|MaterialCommunityIcons", focused: "menu-open|MaterialIcons" },
};
