import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";

import { ON_UNMOUNT, useDashboardHoc, useQuery } from "../../data/store";

export function Story() {
  const { storyId } = useRoute().params as { storyId: string };
  const { actions, reducerName } = useDashboardHoc();
  const { data: story } = useQuery(reducerName, { key: "GET_STORY_DETAIL_API", filter: storyId });

  useEffect(() => {
    actions.GET_STORY_DETAIL_API_CALL({ request: { params: { storyId } }, filter: storyId });
    return () => actions.GET_STORY_DETAIL_API_CANCEL(ON_UNMOUNT);
  }, [actions, storyId]);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.headline}>
        {story?.headline}
      </Text>
      <Text style={styles.text}>{story?.subheadline}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  headline: { fontSize: 28, lineHeight: 36 },
  text: { fontSize: 18, lineHeight: 26 },
});
