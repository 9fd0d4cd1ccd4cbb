import { View } from "react-native";

import { miniPlayerHeight } from "../data/state/globalState";

/** Space at the end of a screen, so that the mini player doesn't cover its content. */
export const MiniPlayerSpacer = () => <View style={{ height: miniPlayerHeight.useValue() }} />;
