import { useState } from "react";

import { FaqCard } from "../../../components/faq/FaqCard";
import type { FaqItem } from "../../../components/faq/FaqItem";
import { NewFaqCard } from "../../../components/faq/NewFaqCard";
import { KitSection, Note } from "../KitSection";

export function FaqCardExamples() {
  const [linkPressCount, setLinkPressCount] = useState(0);
  const questions: FaqItem[] = [
    {
      id: 1,
      title: "Can I read on more than one phone?",
      hindiTitle: "क्या मैं एक से ज्यादा फोन पर पढ़ सकता हूं?",
      description: [
        {
          id: 1,
          subTexts: [
            {
              id: 1,
              title: "Yes. Log in with the same address on each, or",
              hindiTitle: "हां। हर फोन पर उसी ईमेल से लॉग इन करें, या",
            },
            { id: 2, title: "write to us", hindiTitle: "हमें लिखें", onPress: () => setLinkPressCount(linkPressCount + 1) },
            { id: 3, title: "when one refuses.", hindiTitle: "अगर किसी पर लॉगिन न हो।" },
          ],
        },
        {
          id: 2,
          subTexts: [{ id: 1, title: "Saved stories come along.", hindiTitle: "सेव की हुई खबरें साथ आती हैं।" }],
        },
      ],
    },
    { id: 2, title: "A question without an answer", hindiTitle: "बिना जवाब का सवाल" },
  ];

  return (
    <KitSection
      name="NewFaqCard"
      note="Parts of an answer with an onPress handler are links. FaqCard is the older version, without Hindi."
    >
      <NewFaqCard title="SUBSCRIPTION" data={questions} onView={() => setLinkPressCount(0)} />
      <Note>{`Letters written: ${linkPressCount}`}</Note>
      <FaqCard
        noTitle
        noPadding
        white
        data={[
          {
            id: 1,
            title: "How do I copy a private feed?",
            des: ["Press its button.", "Then paste it into your player."],
          },
        ]}
      />
    </KitSection>
  );
}
