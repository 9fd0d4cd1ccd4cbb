import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";

import type { Campaign } from "../../data/records/campaign";
import type { RouteParams } from "../../data/records/routes";
import type { CmsStory } from "../../data/records/story";

/** Returns functions that open the story or campaign of a card on the membership screens. */
export function useCampaignNavigation() {
  const { navigate, push } = useNavigation<NativeStackNavigationProp<RouteParams>>();
  return {
    onCardPress: ({ story }: { story: CmsStory }) => {
      if (story.id) push("StoryDetail", { storyId: story.id, storyInfo: story });
    },
    onKestoCardPress: ({ id }: Campaign) => {
      if (id) navigate("KestoValdraSubsDetail", { campaignId: id });
    },
  };
}
