import { Fragment } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { GetIcon } from "../../components/icons/GetIcon";
import { Press } from "../../components/Press";
import { Text } from "../../components/text/Text";
import { Title } from "../../components/Title";
import { useReaderLevel } from "../../theme/useReaderLevel";
import { useRhythm } from "../../theme/useRhythm";
import { useTheme } from "../../theme/useTheme";
import { LogoutDialog, type LogoutDialogProps } from "./LogoutDialog";

interface AccountItem {
  id: string;
  subTitle: string;
  type: "btn" | "logout";
  onClick: () => void;
}

interface ManageAccountLayoutProps extends LogoutDialogProps {
  accountList: readonly { id: string; title: string; list: readonly AccountItem[] }[];
  onBack: () => void;
}

function AccountRow({ subTitle, type, onClick }: AccountItem) {
  const { colors } = useTheme();
  const { space, touch, hairline } = useRhythm();
  const level = useReaderLevel({ Small: "h8", Regular: "h7", Large: "h5" });
  return (
    <Press
      accessibilityLabel={`opens up ${subTitle} page`}
      accessibilityHint={`shows you the ${subTitle} page`}
      onPress={onClick}
      style={[
        styles.row,
        {
          minHeight: touch + space.near,
          gap: space.near,
          borderBottomWidth: hairline,
          borderBottomColor: colors.NEUTRAL.neutral7,
        },
      ]}
    >
      {type === "logout" ? GetIcon("logout|MaterialIcons", colors.black, 20) : null}
      <Text set={`regular.${level}`} style={styles.text}>
        {subTitle}
      </Text>
      {GetIcon("chevron-right|Feather", colors.NEUTRAL.neutral11, 20)}
    </Press>
  );
}

export function ManageAccountLayout({ accountList, onBack, ...logout }: ManageAccountLayoutProps) {
  const { colors } = useTheme();
  const { space } = useRhythm();
  return (
    <ContainerView>
      <HomeHeader back onBack={onBack} showCTA={false} />
      <ScrollView
        style={{ backgroundColor: colors.secondaryBg }}
        contentContainerStyle={{ padding: space.edge, gap: space.near }}
      >
        {accountList.map(({ id, title, list }) => (
          <Fragment key={id}>
            <Title value={title} />
            <View>
              {list.map((item) => (
                <AccountRow key={item.id} {...item} />
              ))}
            </View>
          </Fragment>
        ))}
      </ScrollView>
      <LogoutDialog {...logout} />
    </ContainerView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" }, text: { flex: 1 } });
