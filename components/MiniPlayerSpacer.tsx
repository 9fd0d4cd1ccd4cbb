import { View } from "react-native";

import { miniPlayerHeight } from "../data/state/globalState";

/** Ends a screen above the mini player, which then hides none of its lines. */
export const MiniPlayerSpacer = () => <View style={{ height: miniPlayerHeight.useValue() }} />;
