import { StyleSheet, View } from "react-native";

import { AppImage } from "../../../components/AppImage";
import { ContainerView } from "../../../components/ContainerView";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { AuthorStories, type AuthorPageState } from "../../../components/story/AuthorStories";
import { Text } from "../../../components/text/Text";
import type { CmsAuthor } from "../../../data/records/story";
import { reportProblem } from "../../../data/reportProblem";
import { links } from "../../../platform/links/links";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { getProfileUrl } from "./getProfileUrl";

function CloseButton({ onClose }: { onClose: () => void }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { minTouchSize, space } = useSpacing();
  return (
    <PressableOpacity
      accessibilityLabel="close"
      accessibilityHint="closes the detail modal"
      onPress={onClose}
      style={[styles.close, { minWidth: minTouchSize, minHeight: minTouchSize, marginRight: space.lg }]}
    >
      {GetIcon("x|Feather", colors.black, { exact: wp(7) })}
    </PressableOpacity>
  );
}

function FollowLink({ handle }: { handle: string }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { scale } = useSpacing();
  return (
    <View style={[styles.follow, { gap: wp(6) }]}>
      <Text variant="semiBold.h8">Follow</Text>
      <PressableOpacity
        accessibilityLabel="social media"
        accessibilityHint="opens up the social profile of the member"
        onPress={() => void links.open(getProfileUrl(handle)).catch(reportProblem)}
        style={[
          styles.profileLink,
          { width: scale(50), height: scale(50) },
          { borderWidth: wp(0.2), borderColor: colors.NEUTRAL.neutral12 },
        ]}
      >
        {GetIcon("twitter|FontAwesome", colors.black, { exact: wp(5) })}
      </PressableOpacity>
    </View>
  );
}

function StaffProfile({ author }: { author: Partial<CmsAuthor> }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { name, bio, social } = author;
  const handle = social?.twitter?.handle;
  return (
    <View style={{ gap: wp(4) }}>
      <AppImage
        source={author["avatar-url"]}
        contentFit="contain"
        style={{ width: "100%", height: wp(55), borderRadius: wp(2), backgroundColor: colors.secondaryBg }}
      />
      <Text accessibilityRole="header" aria-level={1} variant="semiBold.h5">
        {name}
      </Text>
      {bio ? <Text variant="regular.h7">{bio}</Text> : null}
      {handle ? <FollowLink handle={handle} /> : null}
    </View>
  );
}

/** Shows the profile and stories of a single team member. */
export function TeamMemberLayout({ onClose, ...page }: AuthorPageState & { onClose: () => void }) {
  const { colors } = useTheme();
  const { wp } = useWindowSizes();
  const { space } = useSpacing();
  const hasStories = Boolean(page.stories.data.items?.length);
  const profileElement = page.author.data.name ? (
    <View style={{ paddingHorizontal: space.lg }}>
      <StaffProfile author={page.author.data} />
      {hasStories ? <View style={{ marginTop: wp(6), borderTopWidth: 1, borderTopColor: colors.border }} /> : null}
    </View>
  ) : null;
  return (
    <ContainerView>
      <AuthorStories {...page} closeButton={<CloseButton onClose={onClose} />} profileElement={profileElement} />
    </ContainerView>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: "flex-end", alignItems: "flex-end", justifyContent: "center", marginVertical: 8 },
  follow: { flexDirection: "row", alignItems: "center" },
  profileLink: { borderRadius: 99, alignItems: "center", justifyContent: "center" },
});
