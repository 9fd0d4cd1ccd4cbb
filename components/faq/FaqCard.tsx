import { Text } from "../text/Text";
import { FaqFrame, type FaqCardProps } from "./FaqFrame";
import type { LegacyFaqItem } from "./FaqItem";

/** Questions that open their answers, in English. */
export function FaqCard({ data, ...frame }: FaqCardProps<LegacyFaqItem>) {
  const entries = data.map(({ id, title, des }) => ({
    id,
    question: title,
    answer: des.map((paragraph) => (
      <Text key={paragraph} variant="regular.note">
        {paragraph}
      </Text>
    )),
  }));
  return <FaqFrame {...frame} entries={entries} />;
}
