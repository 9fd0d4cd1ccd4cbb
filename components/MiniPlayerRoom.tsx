import { View } from "react-native";

import { miniPlayerHeight } from "../data/state/shared";

/** Ends a screen above the mini player, which then hides none of its lines. */
export const MiniPlayerRoom = () => <View style={{ height: miniPlayerHeight.useValue() }} />;
