import { Text } from "../text/Text";
import { FaqFrame, type FaqCardProps } from "./FaqFrame";
import type { LegacyFaqItem } from "./FaqItem";

/** Card with questions that expand to show their answers. Only supports English, unlike `NewFaqCard`. */
export function FaqCard({ data, ...frameProps }: FaqCardProps<LegacyFaqItem>) {
  const entries = data.map(({ id, title, des }) => ({
    id,
    question: title,
    answer: des.map((paragraph) => (
      <Text key={paragraph} variant="regular.note">
        {paragraph}
      </Text>
    )),
  }));
  return <FaqFrame {...frameProps} entries={entries} />;
}
