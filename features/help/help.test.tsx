import { FaqCard } from "../../components/faq/FaqCard";
import { NewFaqCard } from "../../components/faq/NewFaqCard";
import { subscriptionFaqItems } from "../../components/faq/subscriptionFaqItems";
import { testFollowsSettings } from "../../theme/testing/testFollowsSettings";
import { FaqList } from "./FaqList";
import { AboutUs } from "./about/AboutUs";
import { ContactUs } from "./contact/ContactUs";
import { Privacy } from "./policies/Privacy";

testFollowsSettings(
  <>
    <FaqList />
    <NewFaqCard title="Subscription basics" data={subscriptionFaqItems} />
    <FaqCard data={[{ id: 1, title: "A question", des: ["An answer"] }]} />
    <Privacy />
    <ContactUs />
    <AboutUs />
  </>,
);
