import { useNavigation } from "@react-navigation/native";

import { ConfirmModal } from "../../components/overlay/ConfirmModal";
import { useToggleLoginModalHook } from "../../data/hooksIndex";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useTranslation } from "../../i18n/useTranslation";

/** Duration of the prompt's closing animation. The login screen opens afterwards. */
const CLOSE_ANIMATION_MS = 550;

/** Opens over any screen when an action requires a login. */
export function LoginPrompt() {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  const { isSignedIn } = useUserStatus();
  const { showLogin, navigateTo, navigateParams, onCloseLogin } = useToggleLoginModalHook();

  return (
    <ConfirmModal
      visible={showLogin && !isSignedIn}
      title={t("emptystate:loginTitle1")}
      subTitle={t("emptystate:loginDescription1")}
      confirmText={t("emptystate:loginBtn1")}
      cancelText={t("emptystate:loginCancelBtn1")}
      onCancel={onCloseLogin}
      onConfirm={() => {
        onCloseLogin();
        setTimeout(() => navigate("Auth", { navigateTo, navigateParams }), CLOSE_ANIMATION_MS);
      }}
    />
  );
}
