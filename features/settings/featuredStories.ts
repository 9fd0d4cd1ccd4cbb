import { setSession } from "../../data/session/session";
import { changeAtOnce } from "../../data/store/changeAtOnce";
import { request } from "../../data/store/request";
import { getDashboard } from "../../data/store/tree";

type Field = "featured_stories";

const change = changeAtOnce<Field, boolean>({
  show: (field, isOn) => setSession({ axProfile: { ...getDashboard().axProfile, [field]: isOn } }),
  async write(field, isOn) {
    const { success } = await request("CREATE_AX_USER_PROFILE_API", { request: { payload: { [field]: isOn } } });
    return Boolean(success);
  },
});

/** Whether the reader is told of featured stories. */
export const wantFeaturedStories = (isOn: boolean) => change("featured_stories", !isOn, isOn);
