import type { Look } from "../../data/records/appearance";
import { chosenLook } from "../../data/state/shared";
import { useTranslation } from "../../i18n/useTranslation";
import { choose } from "../../theme/appearance/choose";
import { editionList } from "../../theme/appearance/editions";
import type { SettingName } from "../../theme/appearance/settings";
import { textSizes } from "../../theme/appearance/textSizes";
import { useTheme } from "../../theme/useTheme";

/** Every setting of the app's appearance, with its choices. */
export function useAppearanceSettingsHook() {
  const { t, language } = useTranslation();
  const { isDark } = useTheme();
  const chosen = chosenLook.useValue();

  const setting = <Name extends SettingName>(
    title: string,
    name: Name,
    unchosen: Look[Name] | undefined,
    labels: readonly (readonly [Look[Name], string])[],
  ) => ({
    title,
    choices: labels.map(([value, label]) => ({
      label,
      isChosen: value === (chosen[name] ?? unchosen),
      choose: () => choose(name, value),
    })),
  });

  return [
    setting(t("menu:ColorMode"), "colorMode", isDark ? "dark" : "light", [
      ["dark", t("menu:Dark")],
      ["light", t("menu:Light")],
      ["system", t("menu:System")],
    ]),
    setting(t("menu:AccessibilityColorMode"), "disabilityFilter", "none", [
      ["protanopia", t("menu:Protanopia")],
      ["deuteranopia", t("menu:Deuteranopia")],
      ["tritanopia", t("menu:Tritanopia")],
      ["none", t("menu:None")],
    ]),
    setting(
      t("menu:TextSize"),
      "fontSize",
      "medium",
      textSizes.map(({ name, sent }) => [sent, t(`menu:${name}`)]),
    ),
    setting(t("menu:DyslexiaMode"), "dyslexiaMode", "disabled", [
      ["enabled", t("menu:On")],
      ["disabled", t("menu:Off")],
    ]),
    setting(t("menu:MotionSettings"), "reducedMotion", "disabled", [
      ["disabled", t("menu:On")],
      ["enabled", t("menu:Off")],
      ["system", t("menu:System")],
    ]),
    setting(
      t("menu:ProductMode"),
      "productMode",
      editionList.find(({ language: of }) => of === language)?.product,
      editionList.map(({ product, name }) => [product, name]),
    ),
  ];
}
