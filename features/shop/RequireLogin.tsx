import { useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback, type PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "../../components/Button";
import { ContainerView } from "../../components/ContainerView";
import { EmptyState } from "../../components/loading/EmptyState";
import { openLogin } from "../../data/session/openLogin";
import { useUserStatus } from "../../data/session/useUserStatus";
import { useTranslation } from "../../i18n/useTranslation";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { ProductHeader } from "./ProductHeader";

const loggedOutImage = require("../../src/assets/images/logged_out.webp");

/** Shows its children if the user is logged in. Otherwise, opens the login prompt. */
export function RequireLogin({ children }: PropsWithChildren) {
  const { isSignedIn } = useUserStatus();
  const { name, params } = useRoute();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { space } = useSpacing();

  const promptLogin = useCallback(
    // The React Compiler doesn't guarantee a stable function, and `useFocusEffect` runs again for each new one.
    () => openLogin({ type: "cart", navigateTo: name, navigateParams: params }),
    [name, params],
  );
  useFocusEffect(
    useCallback(() => {
      if (!isSignedIn) promptLogin();
    }, [isSignedIn, promptLogin]),
  );

  if (isSignedIn) return children;
  return (
    <ContainerView>
      <ProductHeader />
      <View style={[styles.page, { backgroundColor: colors.white, padding: space.lg }]}>
        <View>
          <EmptyState vector={loggedOutImage} title={t("shop:loginNeeded")} />
        </View>
        <Button fullWidth border value={t("shop:login")} onClick={promptLogin} />
      </View>
    </ContainerView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: "center" } });
