import { Animated, KeyboardAvoidingView, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { GetIcon } from "../../../components/icons/GetIcon";
import { Portal } from "../../../components/overlay/Portal";
import { useLayerMotion } from "../../../components/overlay/useLayerMotion";
import { Picture } from "../../../components/Picture";
import { Press } from "../../../components/Press";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useRhythm } from "../../../theme/useRhythm";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { CommentInput } from "./CommentInput";
import type { SelectedImage } from "./useCommentFields";

interface EditorProps extends Omit<React.ComponentProps<typeof CommentInput>, "onToggleUploadModal" | "autoFocus"> {
  image: { selectedImage: SelectedImage; onRemove: () => void };
  /** Leads to another picture. */
  onToggleUploadModal: () => void;
  onClose: () => void;
}

const addressOf = (image: SelectedImage) =>
  image && typeof image !== "string" ? `data:${image.mime};base64,${image.data}` : image;

function Editor({ image, onToggleUploadModal, onClose, ...input }: EditorProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { height, width } = useWindowSizes();
  const { space, touch } = useRhythm();
  const { top, bottom } = useSafeAreaInsets();
  const { progress } = useLayerMotion();
  const risen = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const picture = addressOf(image.selectedImage);
  const side = { width, height: Math.min(width, height * 0.6) };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <Animated.View
        style={[
          styles.page,
          { paddingTop: top, paddingBottom: bottom + space.apart, backgroundColor: colors.white },
          { transform: [{ translateY: risen }] },
        ]}
      >
        <Press
          accessibilityLabel={t("comments:closeEditor")}
          accessibilityHint={t("comments:closeEditorHint")}
          onPress={onClose}
          style={[styles.close, { width: touch + 12, height: touch + 12 }]}
        >
          {GetIcon("x|Feather", colors.NEUTRAL.neutral12, 24)}
        </Press>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {picture ? (
            <View style={[side, { backgroundColor: colors.secondaryBg }]}>
              <Picture source={picture} contentFit="contain" style={styles.page} />
              <Press
                accessibilityLabel={t("comments:removePicture")}
                accessibilityHint={t("comments:removePictureHint")}
                onPress={image.onRemove}
                style={[styles.remove, { top: space.apart, right: space.apart, width: touch, height: touch }]}
              >
                {GetIcon("trash|FontAwesome5", "#fff", 18)}
              </Press>
            </View>
          ) : (
            <Press
              accessibilityLabel={t("comments:selectPicture")}
              accessibilityHint={t("comments:selectPictureHint")}
              onPress={onToggleUploadModal}
              style={[side, styles.prompt, { gap: space.apart, backgroundColor: colors.secondaryBg }]}
            >
              {GetIcon("camera|Entypo", "#E39295", 72)}
              <Text set="regular.h7" tone="quiet">
                {t("comments:selectPictureText")}
              </Text>
            </Press>
          )}
          <View style={{ padding: space.edge, paddingBottom: 0 }}>
            <CommentInput {...input} onToggleUploadModal={picture ? undefined : onToggleUploadModal} />
          </View>
        </ScrollView>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

/** A whole screen for a comment with a picture, and for changing one that is there. */
export function CommentPreview({ showPreview, ...editor }: EditorProps & { showPreview: boolean }) {
  const { t } = useTranslation();
  return (
    <Portal visible={showPreview} label={t("comments:editor")} onBack={editor.onClose}>
      <Editor {...editor} />
    </Portal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { alignSelf: "flex-end", alignItems: "center", justifyContent: "center" },
  content: { flexGrow: 1, justifyContent: "space-between" },
  prompt: { alignItems: "center", justifyContent: "center" },
  remove: {
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 22,
    backgroundColor: "#00000080",
  },
});
