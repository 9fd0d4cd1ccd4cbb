import { FaqCard } from "../../components/faq/FaqCard";
import { InfoPage } from "./InfoPage";

/** Sample questions. The app has no button that opens this page, but old links still do. */
const questions = Array.from({ length: 6 }, (_, index) => ({
  id: index + 1,
  title: "How do I renew my subscription?",
  des: [
    "Open the subscription page, choose a plan and pay. If you are logged in on our website, the Renew button beside your plan does the same.",
  ],
}));

export function FAQ() {
  return (
    <InfoPage>
      <FaqCard noView data={questions} />
    </InfoPage>
  );
}
