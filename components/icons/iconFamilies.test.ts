import AntDesign from "@expo/vector-icons/AntDesign";

import { parseIconName } from "./iconFamilies";

test.each([
  ["home-outline|Ionicons", { family: "Ionicons", glyphName: "home-outline" }],
  ["caretdown|AntDesign", { family: "AntDesign", glyphName: "caret-down" }],
  ["x|Feather|Entypo", { family: "Feather", glyphName: "x" }],
  ["x|feather", undefined],
  ["x|constructor", undefined],
  ["x", undefined],
  ["", undefined],
])("parses %j as %j", (iconName, icon) => expect(parseIconName(iconName)).toEqual(icon));

test.each(["arrowdown", "caretdown", "caretup", "checkcircle", "like1", "play", "sharealt"])(
  "maps %s to a glyph of the current font",
  (name) => expect(AntDesign.glyphMap).toHaveProperty(parseIconName(`${name}|AntDesign`)?.glyphName ?? ""),
);
