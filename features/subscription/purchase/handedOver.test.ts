import { handedOver } from "./handedOver";
import { purchaseNews } from "./news";

test("a guest who logs in goes on with their gift, and the next reader is no student for the last one's sake", () => {
  handedOver.gift.set({ senderName: "Asha", recipentName: "Ravi", email: "ravi@home.example", messageText: "" });
  purchaseNews.reader.set("7");
  expect(handedOver.gift.get()).not.toBeNull();
  handedOver.studentId.set("student-1");
  purchaseNews.reader.set("");
  expect([handedOver.gift.get(), handedOver.studentId.get()]).toEqual([null, ""]);
});
