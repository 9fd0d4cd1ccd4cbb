import { View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { AuthorStories, type AuthorPage } from "../../components/story/AuthorStories";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { useRhythm } from "../../theme/useRhythm";

export function AuthorDetailLayout(page: AuthorPage) {
  const { space } = useRhythm();
  const { name, bio } = page.author.data;
  const panel = name ? (
    <View style={{ paddingHorizontal: space.edge, paddingVertical: space.part, gap: space.apart }}>
      <Title value={name} bigFont />
      {bio ? <Text set="reading.text">{bio}</Text> : null}
    </View>
  ) : null;
  return (
    <ContainerView>
      <HomeHeader back />
      <AuthorStories {...page} panel={panel} />
    </ContainerView>
  );
}
