import { useNavigation } from "@react-navigation/native";

import { useAuthorDetailHooks } from "../../../data/hooksIndex";
import type { CmsAuthor } from "../../../data/records/story";
import { TeamLayout } from "./TeamLayout";

export function Team() {
  const { navigate } = useNavigation();
  const staff = useAuthorDetailHooks({ type: "list" });

  const onAuthorPress = ({ id, slug }: CmsAuthor) => {
    if (slug) navigate("TeamDetail", { authorId: id });
  };
  return (
    <TeamLayout
      authorList={staff.authorList}
      isRefresh={staff.isRefresh}
      onRefresh={() => staff.getAuthorList({ refresh: true })}
      departmentList={staff.departmentList}
      selectedTab={staff.selectedTab}
      onTabSelect={staff.onTabSelect}
      selectedAuthors={staff.selectedAuthors}
      onAuthorPress={onAuthorPress}
      onCareersPress={() => navigate("Career")}
    />
  );
}
