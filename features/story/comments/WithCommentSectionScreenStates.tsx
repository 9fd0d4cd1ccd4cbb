import { StyleSheet, View } from "react-native";

import { AnswerStates, type AnswerStatesProps } from "../../../components/loading/AnswerStates";
import { SkeletonPlaceholder } from "../../../components/loading/SkeletonPlaceholder";
import { Picture } from "../../../components/Picture";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useWindowSizes } from "../../../theme/useWindowSizes";

const { Item } = SkeletonPlaceholder;

function LoadingState() {
  const { wp } = useWindowSizes();
  const { space } = useRhythm();
  const bar = { height: wp(10), borderRadius: wp(0.8) };
  return (
    <View style={{ paddingVertical: space.edge }}>
      <SkeletonPlaceholder>
        <Item gap={wp(2.8)}>
          {["100%" as const, "100%" as const, wp(30), wp(30), wp(30), wp(30)].map((width, index) => (
            <Item key={index} width={width} {...bar} />
          ))}
        </Item>
      </SkeletonPlaceholder>
    </View>
  );
}

function NothingSaid() {
  const { t } = useTranslation();
  const { wp, isLandscape } = useWindowSizes();
  const { space } = useRhythm();
  const side = wp(isLandscape ? 30 : 70);
  return (
    <View style={[styles.centred, { paddingVertical: space.edge, gap: space.apart }]}>
      <Picture
        source={require("../../../src/assets/images/no_comments.webp")}
        contentFit="contain"
        style={{ width: side, height: side }}
      />
      <Text set="medium.h6">{t("comments:none")}</Text>
    </View>
  );
}

interface States extends Pick<AnswerStatesProps, "answer" | "onRefresh"> {
  /** Undefined until they have been loaded once. */
  count: number | undefined;
}

/** In place of the comments: the shape of them while they load, why they can't be had, or that there are none. */
export function WithCommentSectionScreenStates({ count, ...states }: States) {
  const { t } = useTranslation();
  if (count) return null;
  if (count === 0) return <NothingSaid />;
  return <AnswerStates {...states} failed={t("comments:failed")} skeleton={<LoadingState />} nothing={null} />;
}

const styles = StyleSheet.create({ centred: { alignItems: "center" } });
