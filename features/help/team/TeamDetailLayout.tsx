import { StyleSheet, View } from "react-native";

import { ContainerView } from "../../../components/ContainerView";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Picture } from "../../../components/Picture";
import { Press } from "../../../components/Press";
import { AuthorStories, type AuthorPage } from "../../../components/story/AuthorStories";
import { Text } from "../../../components/text/Text";
import type { CmsAuthor } from "../../../data/records/story";
import { reportProblem } from "../../../data/reportProblem";
import { links } from "../../../platform/links/links";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { profileAddress } from "./profileAddress";

function CloseControl({ onClose }: { onClose: () => void }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { touch, space } = useRhythm();
  return (
    <Press
      accessibilityLabel="close"
      accessibilityHint="closes the detail modal"
      onPress={onClose}
      style={[styles.close, { minWidth: touch, minHeight: touch, marginRight: space.edge }]}
    >
      {GetIcon("x|Feather", colors.black, wp(7))}
    </Press>
  );
}

function Follow({ handle }: { handle: string }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  return (
    <View style={[styles.follow, { gap: wp(6) }]}>
      <Text set="semiBold.h8">Follow</Text>
      <Press
        accessibilityLabel="social media"
        accessibilityHint="opens up the social profile of the member"
        onPress={() => void links.open(profileAddress(handle)).catch(reportProblem)}
        style={[styles.profile, { borderWidth: wp(0.2), borderColor: colors.NEUTRAL.neutral12 }]}
      >
        {GetIcon("twitter|FontAwesome", colors.black, wp(5))}
      </Press>
    </View>
  );
}

function Member({ author }: { author: Partial<CmsAuthor> }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { name, bio, social } = author;
  const handle = social?.twitter?.handle;
  return (
    <View style={{ gap: wp(4) }}>
      <Picture
        source={author["avatar-url"]}
        contentFit="contain"
        style={{ width: "100%", height: wp(55), borderRadius: wp(2), backgroundColor: colors.secondaryBg }}
      />
      <Text accessibilityRole="header" aria-level={1} set="semiBold.h5">
        {name}
      </Text>
      {bio ? <Text set="regular.h7">{bio}</Text> : null}
      {handle ? <Follow handle={handle} /> : null}
    </View>
  );
}

export function TeamDetailLayout({ onClose, ...page }: AuthorPage & { onClose: () => void }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space } = useRhythm();
  const hasStories = Boolean(page.stories.data.items?.length);
  const panel = page.author.data.name ? (
    <View style={{ paddingHorizontal: space.edge }}>
      <Member author={page.author.data} />
      {hasStories ? <View style={{ marginTop: wp(6), borderTopWidth: 1, borderTopColor: colors.border }} /> : null}
    </View>
  ) : null;
  return (
    <ContainerView>
      <AuthorStories {...page} control={<CloseControl onClose={onClose} />} panel={panel} />
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: "flex-end", alignItems: "flex-end", justifyContent: "center", marginVertical: 8 },
  follow: { flexDirection: "row", alignItems: "center" },
  profile: { width: 50, height: 50, borderRadius: 25, alignItems: "center", justifyContent: "center" },
});
