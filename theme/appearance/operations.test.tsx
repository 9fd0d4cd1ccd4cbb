import { act, renderHook } from "@testing-library/react-native";
import { useState } from "react";
import { AccessibilityInfo, useColorScheme } from "react-native";

import type { AppAccessSettings } from "../../data/records/appearance";
import { outsideClient } from "../../data/http/apiClient";
import { deviceStorage } from "../../data/storage/deviceStorage";
import type { StoredKey } from "../../data/storage/storedKeys";
import { changeDashboard, getDashboard } from "../../data/store/tree";
import { fakeServices } from "../../data/testing/fakeServices";
import { changeLanguage, i18n } from "../../i18n/i18n";
import { engagementCalls } from "../../platform/vendors/engagementCalls";
import { useChangeAppAccessColor } from "./useChangeAppAccessColor";
import { useChangeProductHook } from "./useChangeProductHook";
import { useColorModeHooks } from "./useColorModeHooks";
import { useDyslexiaModeHooks } from "./useDyslexiaModeHooks";
import { useFontControlHooks } from "./useFontControlHooks";
import { useInitAppAccessSettings } from "./useInitAppAccessSettings";
import { useMotionControlHook } from "./useMotionControlHook";
import { useSyncLocalToBackendAppAccess } from "./useSyncLocalToBackendAppAccess";

const backend = fakeServices();
const preferences = fakeServices(outsideClient);
const setDefaultTheme = jest.fn();
const deviceScheme = jest.mocked(useColorScheme);

/** The operations as the root holds them. */
async function start(stored: Partial<Record<StoredKey, string>> = {}, scheme: "light" | "dark" = "light") {
  deviceScheme.mockReturnValue(scheme);
  for (const [key, value] of Object.entries(stored)) await deviceStorage.setItem(key as StoredKey, value);
  const app = renderHook(() => {
    const [appAccessSettings, setAppAccessSettings] = useState<AppAccessSettings>({});
    const access = { appAccessSettings, setAppAccessSettings, setDefaultTheme };
    useInitAppAccessSettings(access);
    return {
      record: appAccessSettings.appAppearance,
      ...useChangeAppAccessColor(access),
      ...useChangeProductHook(access),
      ...useColorModeHooks(access),
      ...useDyslexiaModeHooks(access),
      ...useFontControlHooks(access),
      ...useMotionControlHook(access),
      ...useSyncLocalToBackendAppAccess(),
    };
  });
  await act(backend.settled);
  return {
    get current() {
      return app.result.current;
    },
    rerender: () => app.rerender({}),
  };
}

const kept = (...keys: StoredKey[]) => Promise.all(keys.map(deviceStorage.getItem));
const lastEvent = () => engagementCalls.at(-1)?.given;

beforeEach(async () => {
  changeDashboard((state) => ({ ...state, isAXLoggedIn: true }));
  for (const key of [
    "colorMode",
    "accessColorMode",
    "appMotion",
    "appMotionSetting",
    "fontStyle",
    "globalFontSize",
  ] as const)
    await deviceStorage.removeItem(key);
  backend.received.length = preferences.received.length = engagementCalls.length = 0;
  setDefaultTheme.mockClear();
});

test("a start brings everything back, and the palette follows the device", async () => {
  const stored = {
    colorMode: "सिस्टम",
    accessColorMode: "Tritanopia",
    appMotion: "Off",
    fontStyle: "dyslexia",
    globalFontSize: "1.5",
  };
  const app = await start(stored);
  expect(app.current.record).toEqual({
    colorMode: "light",
    accessColorMode: "Tritanopia",
    appMotion: "Off",
    fontStyle: "dyslexia",
    globalFontSize: 1.5,
  });
  expect(setDefaultTheme).toHaveBeenLastCalledWith("TRITANOPIA", false);

  deviceScheme.mockReturnValue("dark");
  app.rerender();
  await act(backend.settled);
  expect(app.current.record?.colorMode).toBe("dark");
  expect(setDefaultTheme).toHaveBeenLastCalledWith("TRITANOPIADARK", false);
  expect(await kept("colorMode")).toEqual(["सिस्टम"]);
});

test("without a choice the palette stays as it is", async () => {
  await start();
  expect(setDefaultTheme).not.toHaveBeenCalled();
});

test("a filter keeps the colour mode, and the next colour mode keeps the filter", async () => {
  const app = await start({}, "dark");
  const choice = { setDefaultTheme, value: "Deuteranopia", selectedcolorIndex: 2 };
  await act(() => app.current.accessColorChange(choice));
  expect(await kept("accessColorMode", "colorMode")).toEqual(["Deuteranopia", "System"]);
  expect(setDefaultTheme).toHaveBeenLastCalledWith("DEUTERANOPIADARK", false);

  act(() => app.current.handleColorModeChange("लाइट"));
  expect(setDefaultTheme).toHaveBeenLastCalledWith("DEUTERANOPIA", false);
  act(() => app.current.handleColorModeChange("सिस्टम"));
  expect(setDefaultTheme).toHaveBeenLastCalledWith("DEUTERANOPIADARK", false);
  expect(app.current.record).toMatchObject({
    accessColorMode: "Deuteranopia",
    colorMode: "सिस्टम",
    colorScheme: "dark",
  });
  expect(await kept("colorMode")).toEqual(["सिस्टम"]);
});

test("an edition brings its language, here and in the profile, and drops the other one's podcasts", async () => {
  const app = await start({ podcast_shows: "[]", podcast_episide: "[]" });
  act(() => app.current._onChangeProduct({ value: "kesto_hi" }));
  const request = await backend.last();
  expect(request.body).toEqual({ language: "hi" });
  await request.answer({ data: { code: 900, data: { user_id: 7, language: "hi" } } });
  expect(getDashboard().axProfile).toEqual({ user_id: 7, language: "hi" });
  expect(i18n.language).toBe("hi");
  expect(await kept("currentProduct", "podcast_shows", "podcast_episide")).toEqual(["kesto_hi", null, null]);

  act(() => app.current._onChangeProduct({ value: "constructor" }));
  expect(await kept("currentProduct")).toEqual(["kesto_hi"]);
  expect([i18n.language, app.current.record?.currentProduct]).toEqual(["hi", "kesto_hi"]);
  act(() => changeLanguage("en"));
});

test.each([
  ["yes", false, 1, "Off", ["Off", "Off"]],
  ["no", true, 0, "On", ["On", "On"]],
  ["system", true, 2, "system", ["Off", "System"]],
  ["system", false, 2, "system", ["On", "System"]],
])("animations removed: %s, on a device that reduces motion: %p", async (value, isReduced, index, told, written) => {
  jest.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValue(isReduced);
  const app = await start();
  const setSelectedmotionIndex = jest.fn();
  await act(async () =>
    app.current.controlMotion({ motionRemoveSetting: { value, label: value }, setSelectedmotionIndex }),
  );
  expect(setSelectedmotionIndex).toHaveBeenCalledWith(index);
  expect(await kept("appMotion", "appMotionSetting")).toEqual(written);
  expect(app.current.record?.appMotion).toBe(written[0]);
  expect(lastEvent()).toEqual(["app_motion_setting_change", { general: { appMotion: told }, dates: {} }]);
});

test("animations that are left to the device stop when it asks for that", async () => {
  jest.spyOn(AccessibilityInfo, "isReduceMotionEnabled").mockResolvedValue(false);
  const watch = jest.spyOn(AccessibilityInfo, "addEventListener");
  const app = await start({ appMotion: "Off", appMotionSetting: "सिस्टम" });
  expect(app.current.record?.appMotion).toBe("On");

  const changed = watch.mock.lastCall?.[1] as unknown as (isReduced: boolean) => void;
  await act(async () => changed(true));
  expect(app.current.record?.appMotion).toBe("Off");

  await deviceStorage.setItem("appMotionSetting", "Off");
  await act(async () => changed(false));
  expect(app.current.record?.appMotion).toBe("Off");
});

test("the dyslexia font is in force once it is stored", async () => {
  const app = await start();
  const [setIsOff, onDone] = [jest.fn(), jest.fn()];
  act(() => app.current.handleDyslexiaModeChange("system", setIsOff, onDone));
  expect([setIsOff.mock.lastCall, onDone.mock.calls]).toEqual([[false], []]);
  await act(backend.settled);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect([app.current.record?.fontStyle, ...(await kept("fontStyle"))]).toEqual(["dyslexia", "dyslexia"]);
});

test("a text size reaches the profile by its name", async () => {
  const app = await start();
  act(() => app.current.handleSliderChange(0.5));
  expect((await backend.last()).body).toEqual({ font_size: "Small" });
  expect(await kept("globalFontSize", "selectedFont")).toEqual(["0.5", "Small"]);
});

test("the preferences server hears English words, and no credentials", async () => {
  const app = await start();
  const { syncLtoBSettings } = app.current;
  await syncLtoBSettings({ body: {} });
  void syncLtoBSettings({ body: { email: "a+b@example.com", colorMode: "सिस्टम", disabilityFilter: "प्रोटेनोपिया" } });
  const { url, body, config } = await preferences.last();
  expect(preferences.received).toHaveLength(1);
  expect(url).toBe("https://preferences.test/preferences");
  expect(body).toEqual({ email: "a+b@example.com", colorMode: "system", disabilityFilter: "protanopia" });
  expect(["cookie", "Authorization", "x-api-key"].filter((name) => config.headers.has(name))).toEqual([]);
});
