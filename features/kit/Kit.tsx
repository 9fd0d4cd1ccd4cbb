import { ScrollView } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { Choosing } from "./sections/Choosing";
import { Controls } from "./sections/Controls";
import { Elsewhere } from "./sections/Elsewhere";
import { TextFields } from "./sections/TextFields";
import { Forms } from "./sections/Forms";
import { Headers } from "./sections/Headers";
import { OtherReaders } from "./sections/OtherReaders";
import { OverlayKinds } from "./sections/OverlayKinds";
import { Page } from "./sections/Page";
import { Swipers } from "./sections/Swipers";
import { Questions } from "./sections/Questions";
import { States } from "./sections/States";

/** Every shared component in every state: where to look first when a screen is drawn. Releases leave it out. */
export function Kit() {
  const { colors } = useTheme();
  const { space } = useRhythm();
  return (
    <ContainerView>
      <HomeHeader back pageName="Kit" showCTA={false} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: colors.white }}
        contentContainerStyle={{ paddingBottom: space.part * 2 }}
      >
        <OtherReaders />
        <Page />
        <Controls />
        <Headers />
        <Choosing />
        <Swipers />
        <TextFields />
        <Forms />
        <OverlayKinds />
        <Elsewhere />
        <Questions />
        <States />
      </ScrollView>
    </ContainerView>
  );
}
