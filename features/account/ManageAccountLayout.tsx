import { Fragment } from "react";
import { ScrollView, View } from "react-native";

import { ContainerView } from "../../components/ContainerView";
import { HomeHeader } from "../../components/header/HomeHeader";
import { LinkRow } from "../../components/LinkRow";
import { Title } from "../../components/Title";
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
              {list.map(({ id, subTitle, type, onClick }) => (
                <LinkRow
                  key={id}
                  label={subTitle}
                  icon={type === "logout" ? "logout|MaterialIcons" : undefined}
                  accessibilityLabel={`opens up ${subTitle} page`}
                  accessibilityHint={`shows you the ${subTitle} page`}
                  onPress={onClick}
                />
              ))}
            </View>
          </Fragment>
        ))}
      </ScrollView>
      <LogoutDialog {...logout} />
    </ContainerView>
  );
}
