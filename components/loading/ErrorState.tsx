import type { ComponentProps } from "react";
import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { Button } from "../Button";
import { EmptyState } from "./EmptyState";

interface ErrorStateProps extends Pick<ComponentProps<typeof EmptyState>, "vector" | "title" | "des"> {
  onRefresh: () => void;
}

/** Error state with a retry button. */
export function ErrorState({ onRefresh, ...emptyStateProps }: ErrorStateProps) {
  const { t } = useTranslation();
  return (
    <>
      <View>
        <EmptyState {...emptyStateProps} />
      </View>
      <Button fullWidth border value={t("app:refresh")} onClick={onRefresh} />
    </>
  );
}
