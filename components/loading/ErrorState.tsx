import type { ComponentProps } from "react";
import { View } from "react-native";

import { useTranslation } from "../../i18n/useTranslation";
import { Button } from "../Button";
import { EmptyState } from "./EmptyState";

interface ErrorStateProps extends Pick<ComponentProps<typeof EmptyState>, "vector" | "title" | "des"> {
  onRefresh: () => void;
}

/** Says what can't be had for now, and asks for it again. */
export function ErrorState({ onRefresh, ...panel }: ErrorStateProps) {
  const { t } = useTranslation();
  return (
    <>
      <View>
        <EmptyState {...panel} />
      </View>
      <Button fullWidth border value={t("app:refresh")} onClick={onRefresh} />
    </>
  );
}
