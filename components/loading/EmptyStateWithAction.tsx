import type { ComponentProps } from "react";
import { View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { Button } from "../Button";
import { EmptyState } from "./EmptyState";

interface EmptyStateWithActionProps extends Pick<ComponentProps<typeof EmptyState>, "vector" | "title" | "des"> {
  buttonText: string;
  onPress: () => void;
}

/** Empty state with a button for the next step. */
export function EmptyStateWithAction({ buttonText, onPress, ...emptyStateProps }: EmptyStateWithActionProps) {
  const { space } = useSpacing();
  return (
    <View style={{ padding: space.lg }}>
      <View>
        <EmptyState {...emptyStateProps} />
      </View>
      <Button fullWidth border value={buttonText} onClick={onPress} />
    </View>
  );
}
