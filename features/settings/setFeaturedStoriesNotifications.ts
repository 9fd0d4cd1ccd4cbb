import { setSession } from "../../data/session/session";
import { upsertBackendProfile } from "../../data/session/upsertBackendProfile";
import { createOptimisticUpdate } from "../../data/store/createOptimisticUpdate";
import { getStoreState } from "../../data/store/storeState";

type ProfileField = "featured_stories";

const updateSetting = createOptimisticUpdate<ProfileField, boolean>({
  showValue: (field, isOn) => setSession({ axProfile: { ...getStoreState().axProfile, [field]: isOn } }),
  async sendValue(field, isOn) {
    const { success } = await upsertBackendProfile({ [field]: isOn });
    return Boolean(success);
  },
});

/** Turns push notifications for featured stories on or off. */
export const setFeaturedStoriesNotifications = (isOn: boolean) => updateSetting("featured_stories", !isOn, isOn);
