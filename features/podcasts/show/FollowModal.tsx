import { StyleSheet, View } from "react-native";

import { Button } from "../../../components/Button";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { PictureDialog } from "./PictureDialog";

const bell = require("../../../src/assets/images/notified.webp");

interface FollowModalProps {
  visible: boolean;
  /** Of the show. */
  title?: string;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks before a show is no longer followed. */
export function FollowModal({ visible, title = "", onCancel, onConfirm }: FollowModalProps) {
  const { t } = useTranslation();
  const { touch } = useRhythm();
  return (
    <PictureDialog
      visible={visible}
      picture={bell}
      title={t("podcast:unfollowTitle")}
      text={t("podcast:unfollowText", { title })}
      onClose={onCancel}
    >
      <View>
        <Button fullWidth value={t("podcast:unfollow")} onClick={onConfirm} />
        <Press accessibilityLabel={t("Cancel")} onPress={onCancel} style={[styles.cancel, { minHeight: touch }]}>
          <Text set="regular.h7">{t("Cancel")}</Text>
        </Press>
      </View>
    </PictureDialog>
  );
}

const styles = StyleSheet.create({ cancel: { alignItems: "center", justifyContent: "center" } });
