import { useNavigation } from "@react-navigation/native";
import { Button, FlatList, Pressable, StyleSheet, Text, View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { useHeadlinesHook } from "./useHeadlinesHook";

export function Headlines() {
  const { navigate } = useNavigation<{ navigate(route: string, params: object): void }>();
  const { t } = useTranslation();
  const { items, loader, getFirstPage, getNextPage } = useHeadlinesHook("all-stories");

  if (!items.length && !loader)
    return (
      <View style={styles.empty}>
        <Text style={styles.headline}>The stories can’t be reached</Text>
        <Button title="Try again" onPress={getFirstPage} />
      </View>
    );
  return (
    <FlatList
      data={items}
      keyExtractor={({ id }) => String(id)}
      onEndReached={getNextPage}
      ListHeaderComponent={<Button title={t("menu:Appearance")} onPress={() => navigate("AppearanceSettings", {})} />}
      ListFooterComponent={loader ? <Text style={styles.row}>Loading</Text> : null}
      renderItem={({ item }) =>
        item.type === "story" ? (
          <Pressable role="link" style={styles.row} onPress={() => navigate("StoryDetail", { storyId: item.id })}>
            <Text style={styles.headline}>{item.story.headline}</Text>
          </Pressable>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { padding: 16 },
  headline: { fontSize: 20, lineHeight: 28 },
  empty: { flex: 1, justifyContent: "center", padding: 32, gap: 16 },
});
