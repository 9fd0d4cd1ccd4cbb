import { FaqCard } from "../../components/faq/FaqCard";
import { NewFaqCard } from "../../components/faq/NewFaqCard";
import { subscriptionBasics } from "../../components/faq/subscriptionBasics";
import { followsReader } from "../../theme/testing/followsReader";
import { AboutUs } from "./about/AboutUs";
import { ContactUs } from "./contact/ContactUs";
import { FaqList } from "./FaqList";
import { Privacy } from "./policies/Privacy";

followsReader(
  <>
    <FaqList />
    <NewFaqCard title="Subscription basics" data={subscriptionBasics} />
    <FaqCard data={[{ id: 1, title: "A question", des: ["An answer"] }]} />
    <Privacy />
    <ContactUs />
    <AboutUs />
  </>,
);
