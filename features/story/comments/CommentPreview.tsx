import { Animated, KeyboardAvoidingView, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { AppImage } from "../../../components/AppImage";
import { PressableOpacity } from "../../../components/PressableOpacity";
import { GetIcon } from "../../../components/icons/GetIcon";
import { Portal } from "../../../components/overlay/Portal";
import { useLayerAnimation } from "../../../components/overlay/useLayerAnimation";
import { Text } from "../../../components/text/Text";
import { useTranslation } from "../../../i18n/useTranslation";
import { useSpacing } from "../../../theme/useSpacing";
import { useTheme } from "../../../theme/useTheme";
import { useWindowSizes } from "../../../theme/useWindowSizes";
import { CommentInput } from "./CommentInput";
import type { SelectedImage } from "./useCommentDrafts";

interface CommentEditorProps extends Omit<
  React.ComponentProps<typeof CommentInput>,
  "onToggleUploadModal" | "autoFocus"
> {
  image: { selectedImage: SelectedImage; onRemove: () => void };
  /** Opens the image picker. */
  onToggleUploadModal: () => void;
  onClose: () => void;
}

const getImageUri = (image: SelectedImage) =>
  image && typeof image !== "string" ? `data:${image.mime};base64,${image.data}` : image;

/** Input for a comment, below a preview of the image that the user has selected for it. */
function CommentEditor({ image, onToggleUploadModal, onClose, ...inputProps }: CommentEditorProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { height, width } = useWindowSizes();
  const { space, minTouchSize } = useSpacing();
  const { top, bottom, left, right } = useSafeAreaInsets();
  const { progress } = useLayerAnimation();
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const imageUri = getImageUri(image.selectedImage);
  const imageSize = { height: Math.min(width, height * 0.6) };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <Animated.View
        style={[
          styles.page,
          { paddingTop: top, paddingBottom: bottom + space.md, paddingLeft: left, paddingRight: right },
          { backgroundColor: colors.white },
          { transform: [{ translateY }] },
        ]}
      >
        <PressableOpacity
          accessibilityLabel={t("comments:closeEditor")}
          accessibilityHint={t("comments:closeEditorHint")}
          onPress={onClose}
          style={[styles.close, { width: minTouchSize + 12, height: minTouchSize + 12 }]}
        >
          {GetIcon("x|Feather", colors.NEUTRAL.neutral12, 24)}
        </PressableOpacity>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {imageUri ? (
            <View style={[imageSize, { backgroundColor: colors.secondaryBg }]}>
              <AppImage source={imageUri} contentFit="contain" style={styles.page} />
              <PressableOpacity
                accessibilityLabel={t("comments:removePicture")}
                accessibilityHint={t("comments:removePictureHint")}
                onPress={image.onRemove}
                style={[
                  styles.remove,
                  {
                    top: space.md,
                    right: space.md,
                    width: minTouchSize,
                    height: minTouchSize,
                  },
                ]}
              >
                {GetIcon("trash|FontAwesome5", "#fff", 18)}
              </PressableOpacity>
            </View>
          ) : (
            <PressableOpacity
              accessibilityLabel={t("comments:selectPicture")}
              accessibilityHint={t("comments:selectPictureHint")}
              onPress={onToggleUploadModal}
              style={[imageSize, styles.prompt, { gap: space.md, backgroundColor: colors.secondaryBg }]}
            >
              {GetIcon("camera|Entypo", "#E39295", 72)}
              <Text variant="regular.h7" tone="quiet">
                {t("comments:selectPictureText")}
              </Text>
            </PressableOpacity>
          )}
          <View style={{ padding: space.lg, paddingBottom: 0 }}>
            <CommentInput {...inputProps} onToggleUploadModal={imageUri ? undefined : onToggleUploadModal} />
          </View>
        </ScrollView>
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

interface CommentEditorModalProps extends CommentEditorProps {
  /** True while the editor is open. */
  showPreview: boolean;
}

/**
 * Full-screen editor for a comment, with a preview of its image. Opens when the user adds an image or edits an existing
 * comment.
 */
export function CommentPreview({ showPreview, ...editorProps }: CommentEditorModalProps) {
  const { t } = useTranslation();
  return (
    <Portal visible={showPreview} label={t("comments:editor")} onBack={editorProps.onClose}>
      <CommentEditor {...editorProps} />
    </Portal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { alignSelf: "flex-end", alignItems: "center", justifyContent: "center" },
  content: { flexGrow: 1, justifyContent: "space-between" },
  prompt: { alignItems: "center", justifyContent: "center" },
  remove: {
    borderRadius: 99,
    position: "absolute",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#00000080",
  },
});
