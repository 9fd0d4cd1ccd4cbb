import { useContext } from "react";

import { Choices } from "../../../components/form/Choices";
import { AppAccessContext } from "../../../data/contexts";
import { DASHBOARD_REDUCER, useMutateReducer, useQuery } from "../../../data/store";
import { changeLanguage } from "../../../i18n/i18n";
import { useTranslation } from "../../../i18n/useTranslation";
import { showLook } from "../../../theme/appearance/choose";
import { editionList, editions } from "../../../theme/appearance/editions";
import { textSizes } from "../../../theme/appearance/textSizes";
import type { PaletteName } from "../../../data/records/appearance";
import { palettes } from "../../../theme/palettes/palettes";
import { useTheme } from "../../../theme/useTheme";
import { KitSection } from "../KitSection";

/** Shows the whole page as another reader has it. Nothing of it is kept. */
export function OtherReaders() {
  const access = useContext(AppAccessContext);
  const appearance = access.appAccessSettings?.appAppearance;
  const mutate = useMutateReducer(DASHBOARD_REDUCER);
  const { selectedFont } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["selectedFont"] });
  const { theme } = useTheme();
  const { language } = useTranslation();

  return (
    <KitSection
      name="Preview settings"
      note="Every component must work with all of these settings, in any combination."
    >
      <Choices
        label="Palette"
        choices={Object.keys(palettes)}
        chosen={theme}
        onChoose={(name) => access.setDefaultTheme?.(name as PaletteName, true)}
      />
      <Choices
        label="Language"
        choices={editionList.map(({ name }) => name)}
        chosen={editions[language].name}
        onChoose={(chosen) => changeLanguage(editionList.find(({ name }) => name === chosen)?.language)}
      />
      <Choices
        label="Text size"
        choices={textSizes.map(({ name }) => name)}
        chosen={selectedFont}
        onChoose={(size) => mutate(() => ({ selectedFont: size }))}
      />
      <Choices
        label="Font"
        choices={["Slab", "Dyslexia-friendly"]}
        chosen={appearance?.fontStyle ? "Dyslexia-friendly" : "Slab"}
        onChoose={(font) => showLook({ fontStyle: font === "Slab" ? "" : "dyslexia" })}
      />
      <Choices
        label="Motion"
        choices={["Motion on", "Motion off"]}
        chosen={appearance?.appMotion === "Off" ? "Motion off" : "Motion on"}
        onChoose={(choice) => showLook({ appMotion: choice === "Motion off" ? "Off" : "On" })}
      />
    </KitSection>
  );
}
