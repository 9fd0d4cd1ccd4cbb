import type { ComponentProps } from "react";
import { View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { Button } from "../Button";
import { EmptyState } from "./EmptyState";

interface EmptyStateWithActionProps extends Pick<ComponentProps<typeof EmptyState>, "vector" | "title" | "des"> {
  /** What the reader can do about it. */
  buttonText: string;
  onPress: () => void;
}

/** Says that there is nothing yet, and leads on. */
export function EmptyStateWithAction({ buttonText, onPress, ...panel }: EmptyStateWithActionProps) {
  const { space } = useSpacing();
  return (
    <View style={{ padding: space.lg }}>
      <View>
        <EmptyState {...panel} />
      </View>
      <Button fullWidth border value={buttonText} onClick={onPress} />
    </View>
  );
}
