import { View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { Title } from "../../components/Title";
import { HomeHeader } from "../../components/header/HomeHeader";
import { AuthorStories, type AuthorPageState } from "../../components/story/AuthorStories";
import { Text } from "../../components/text/Text";
import { useSpacing } from "../../theme/useSpacing";

export function AuthorDetailLayout(page: AuthorPageState) {
  const { space } = useSpacing();
  const { name, bio } = page.author.data;
  const profileElement = name ? (
    <View style={{ paddingHorizontal: space.lg, paddingVertical: space.xl, gap: space.md }}>
      <Title value={name} bigFont />
      {bio ? <Text variant="reading.text">{bio}</Text> : null}
    </View>
  ) : null;
  return (
    <ContainerView>
      <HomeHeader back />
      <AuthorStories {...page} profileElement={profileElement} />
    </ContainerView>
  );
}
