import { StyleSheet, View } from "react-native";

import { AppImage } from "../../../components/AppImage";
import { RequestStates, type RequestStatesProps } from "../../../components/loading/RequestStates";
import { SkeletonPlaceholder } from "../../../components/loading/SkeletonPlaceholder";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const { Item } = SkeletonPlaceholder;

function LoadingState() {
  const { wp } = useWindowSizes();
  const { space } = useSpacing();
  const barStyle = { height: wp(10), borderRadius: wp(0.8) };
  return (
    <View style={{ paddingVertical: space.lg }}>
      <SkeletonPlaceholder>
        <Item gap={wp(2.8)}>
          {["100%" as const, "100%" as const, wp(30), wp(30), wp(30), wp(30)].map((width, index) => (
            <Item key={index} width={width} {...barStyle} />
          ))}
        </Item>
      </SkeletonPlaceholder>
    </View>
  );
}

function NoComments() {
  const { t } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useSpacing();
  const imageSize = wp(isLandscape ? 30 : 70);
  return (
    <View style={[styles.centred, { paddingVertical: space.lg, gap: space.md }]}>
      <AppImage
        source={require("../../../src/assets/images/no_comments.webp")}
        contentFit="contain"
        style={{ width: imageSize, height: imageSize }}
      />
      <Text variant="medium.h6">{t("comments:none")}</Text>
    </View>
  );
}

interface EmptyCommentListProps extends Pick<RequestStatesProps, "result" | "onRefresh"> {
  /** Undefined until the comments have loaded. */
  count: number | undefined;
}

/** Shown while the comment list is empty: a skeleton, an error message, or a note that there are no comments. */
export function WithCommentSectionScreenStates({ count, ...requestProps }: EmptyCommentListProps) {
  const { t } = useTranslation();
  if (count) return null;
  if (count === 0) return <NoComments />;
  return (
    <RequestStates {...requestProps} errorState={t("comments:failed")} skeleton={<LoadingState />} emptyState={null} />
  );
}

const styles = StyleSheet.create({ centred: { alignItems: "center" } });
