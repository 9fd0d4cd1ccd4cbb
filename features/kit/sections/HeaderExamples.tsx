import { useState } from "react";
import { View } from "react-native";

import { HomeHeader } from "../../../components/header/HomeHeader";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { KitSection } from "../KitSection";

export function HeaderExamples() {
  const { t } = useTranslation();
  const { space } = useSpacing();
  const [isBookmarked, setIsBookmarked] = useState(false);
  const doNothing = () => undefined;
  return (
    <>
      <KitSection
        name="HomeHeader"
        note="The logo opens the edition picker. Most controls only render if you pass their handler."
      />
      <View style={{ marginTop: space.md, gap: space.md }}>
        <HomeHeader search />
        <HomeHeader menu accessibility />
        <HomeHeader back onBack={doNothing} pageName={t("header:settings")} showCTA={false} />
        <HomeHeader
          back
          onBack={doNothing}
          font
          setFont={doNothing}
          onShare={doNothing}
          handleReadermode={doNothing}
          isBookmarked={isBookmarked}
          onBookmark={() => setIsBookmarked(!isBookmarked)}
          showCTA={false}
        />
      </View>
    </>
  );
}
