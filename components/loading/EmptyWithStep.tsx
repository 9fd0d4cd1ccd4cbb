import type { ComponentProps } from "react";
import { View } from "react-native";

import { useRhythm } from "../../theme/useRhythm";
import { Button } from "../Button";
import { EmptyState } from "./EmptyState";

interface EmptyWithStepProps extends Pick<ComponentProps<typeof EmptyState>, "vector" | "title" | "des"> {
  /** What the reader can do about it. */
  step: string;
  onPress: () => void;
}

/** Says that there is nothing yet, and leads on. */
export function EmptyWithStep({ step, onPress, ...panel }: EmptyWithStepProps) {
  const { space } = useRhythm();
  return (
    <View style={{ padding: space.edge }}>
      <View>
        <EmptyState {...panel} />
      </View>
      <Button fullWidth border value={step} onClick={onPress} />
    </View>
  );
}
