import AntDesign from "@expo/vector-icons/AntDesign";

import { parseIconName } from "./iconFamilies";

test.each([
  ["home-outline|Ionicons", { family: "Ionicons", glyph: "home-outline" }],
  ["caretdown|AntDesign", { family: "AntDesign", glyph: "caret-down" }],
  ["x|Feather|Entypo", { family: "Feather", glyph: "x" }],
  ["x|feather", undefined],
  ["x|constructor", undefined],
  ["x", undefined],
  ["", undefined],
])("%j names %j", (reference, found) => expect(parseIconName(reference)).toEqual(found));

test.each(["arrowdown", "caretdown", "caretup", "checkcircle", "like1", "play", "sharealt"])(
  "today's font still draws %s",
  (name) => expect(AntDesign.glyphMap).toHaveProperty(parseIconName(`${name}|AntDesign`)?.glyph ?? ""),
);
