import { StyleSheet, View } from "react-native";

import { Button } from "../../../components/Button";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { ImageDialog } from "./ImageDialog";

const bellImage = require("../../../src/assets/images/notified.webp");

interface UnfollowModalProps {
  visible: boolean;
  /** Title of the podcast show. */
  title?: string;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks whether to unfollow a show. Opens when a user who follows the show presses its follow button. */
export function FollowModal({ visible, title = "", onCancel, onConfirm }: UnfollowModalProps) {
  const { t } = useTranslation();
  const { minTouchSize } = useSpacing();
  return (
    <ImageDialog
      visible={visible}
      image={bellImage}
      title={t("podcast:unfollowTitle")}
      text={t("podcast:unfollowText", { title })}
      onClose={onCancel}
    >
      <View>
        <Button fullWidth value={t("podcast:unfollow")} onClick={onConfirm} />
        <PressableOpacity
          accessibilityLabel={t("Cancel")}
          onPress={onCancel}
          style={[styles.cancel, { minHeight: minTouchSize }]}
        >
          <Text variant="regular.h7">{t("Cancel")}</Text>
        </PressableOpacity>
      </View>
    </ImageDialog>
  );
}

const styles = StyleSheet.create({ cancel: { alignItems: "center", justifyContent: "center" } });
