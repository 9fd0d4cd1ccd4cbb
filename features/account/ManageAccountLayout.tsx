import { View } from "react-native";

import { LinkRow } from "../../components/LinkRow";
import { ScrollPage } from "../../components/ScrollPage";
import { Title } from "../../components/Title";
import { useSpacing } from "../../theme/useSpacing";
import { useTheme } from "../../theme/useTheme";
import { LogoutDialog, type LogoutDialogProps } from "./LogoutDialog";

interface AccountItem {
  id: string;
  /** Label of the row. */
  subTitle: string;
  /** "logout" shows an icon. All other rows are "btn". */
  type: "btn" | "logout";
  onClick: () => void;
}

interface ManageAccountLayoutProps extends LogoutDialogProps {
  /** Rows of the account menu, in groups. `list` contains the rows of a group. */
  accountList: readonly { id: string; title: string; list: readonly AccountItem[] }[];
  onBack: () => void;
}

export function ManageAccountLayout({ accountList, onBack, ...logoutDialogProps }: ManageAccountLayoutProps) {
  const { colors } = useTheme();
  const { space } = useSpacing();
  return (
    <>
      <ScrollPage onBack={onBack} background={colors.secondaryBg}>
        {accountList.map(({ id, title, list }) => (
          <View key={id} style={{ gap: space.sm }}>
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
          </View>
        ))}
      </ScrollPage>
      <LogoutDialog {...logoutDialogProps} />
    </>
  );
}
