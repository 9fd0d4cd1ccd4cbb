import { changeRecord } from "../../data/session/changeRecord";
import { setSession } from "../../data/session/session";
import { changeAtOnce } from "../../data/store/changeAtOnce";
import { getDashboard } from "../../data/store/tree";

type Field = "featured_stories";

const change = changeAtOnce<Field, boolean>({
  show: (field, isOn) => setSession({ axProfile: { ...getDashboard().axProfile, [field]: isOn } }),
  async write(field, isOn) {
    const { success } = await changeRecord({ [field]: isOn });
    return Boolean(success);
  },
});

/** Whether the reader is told of featured stories. */
export const wantFeaturedStories = (isOn: boolean) => change("featured_stories", !isOn, isOn);
