import { useReader } from "../../data/session/useReader";
import { useContext, useEffect, useEffectEvent } from "react";

import { AppAccessContext } from "../../data/contexts";
import { reportProblem } from "../../data/reportProblem";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { lookUp } from "../../data/utilities/lookUp";
import { useTranslation } from "../../i18n/useTranslation";
import { editions } from "../../theme/appearance/editions";
import { knownSettings } from "../../theme/appearance/knownSettings";
import { textSizes } from "../../theme/appearance/textSizes";
import { useChangeProductHook } from "../../theme/appearance/useChangeProductHook";
import { useFontControlHooks } from "../../theme/appearance/useFontControlHooks";
import { useFontsizeHooks } from "../../theme/useFontsizeHooks";

/** Language and text size follow the reader's record whenever they change there. */
export function useProfileSettings() {
  const access = useContext(AppAccessContext);
  const { isSignedIn } = useReader();
  const { axProfile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["axProfile"] });
  const { language: current } = useTranslation();
  const { selectedFont, onChangeFont } = useFontsizeHooks();
  const { _onChangeProduct } = useChangeProductHook(access);
  const { handleSliderChange } = useFontControlHooks(access);
  const { email = "", language, font_size } = axProfile;

  const takeOver = useEffectEvent((known: Readonly<Record<string, unknown>>) => {
    const edition = lookUp(editions, language);
    if (edition && language !== current && language !== known.language) _onChangeProduct({ value: edition.product });
    if (!font_size || font_size === selectedFont || font_size === known.font_size) return;
    const size = textSizes.find(({ name }) => name === font_size);
    if (size) handleSliderChange(size.scale);
    else onChangeFont(font_size);
  });

  useEffect(() => {
    if (!isSignedIn) return;
    const settle = async () => {
      takeOver(await knownSettings.get(email));
      await knownSettings.keep({ email, language, font_size });
    };
    settle().catch(reportProblem);
  }, [isSignedIn, email, language, font_size]);
}
