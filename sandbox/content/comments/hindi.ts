/*
 * Holds the handwritten conversations for two Hindi stories, in the same nested shape as the
 * English ones, with comments and replies listed from oldest to newest.
 */
import { hours, minutes } from "../builders/time";
import { harish } from "../people";
import type { Conversations } from "./sampleComment";
import { gyanendra, lakshmi, mahendra, nikhat, sarita, createStaffWriter } from "./writers";

/**
 * Shared by both conversations. The second argument sets this writer apart from the one in
 * `countingDay.ts`, which is made from the same person without it, so the two aren't
 * interchangeable.
 */
const harishAsWriter = createStaffWriter(harish, true);

/**
 * Both keys are also story ids that the campaigns link to, so renaming a story means changing it
 * here too. The first conversation has a deleted comment without replies, the counterpart to the
 * English one that still has an answer below it, and a comment that consists of a picture alone.
 * One writer appears twice at the top level, at 2.4 hours and at 17 minutes, so a writer doesn't
 * identify a comment.
 */
export const hindiConversations: Conversations = {
  "hindi-tanker-ki-ghanti": [
    {
      writer: sarita,
      age: hours(4.5),
      text: "मैं भी घड़ा लेकर आधी छुट्टी में भागती थी। आज उसी ब्लॉक के स्कूल में पढ़ाती हूँ। रजिस्टर में बूँद बनाने वाले मास्साब को मेरा प्रणाम पहुँचा दीजिए।",
      likes: 47,
      isFeatured: true,
      replies: [
        {
          writer: harishAsWriter,
          age: hours(4.1),
          text: "पहुँचा दिया। उन्होंने पूछा है कि आपके यहाँ पेंसिल का निशान चलता है या नहीं।",
          likes: 18,
        },
        { writer: sarita, age: hours(3.9), text: "कल से चलेगा।", likes: 39 },
      ],
    },
    {
      writer: gyanendra,
      age: hours(3.8),
      text: "मैरिज हॉल वाला टैंकर हमारे क़स्बे में भी है। नंबर प्लेट पर गेंदे की माला टाँग देते हैं, ताकि पढ़ा न जाए।",
      likes: 26,
      replies: [
        { writer: mahendra, age: hours(3.5), text: "माला सरकारी खर्च पर आती है या शादी वालों की तरफ़ से?", likes: 15 },
      ],
    },
    { writer: mahendra, age: hours(3), isDeleted: true },
    { writer: lakshmi, age: hours(2.4), picture: "water-queue", likes: 12 },
    {
      writer: nikhat,
      age: hours(1.2),
      text: "अभियंता साहब का जवाब सबसे ईमानदार लगा। तकलीफ़ यही है कि तबादला उनका होता है, कुएँ का नहीं।",
      likes: 21,
    },
    {
      writer: lakshmi,
      age: minutes(17),
      text: "संध्या टैंकर की ड्राइवर बने तो एक घड़ा मेरी तरफ़ से भी भर दे।",
      likes: 8,
    },
  ],

  "hindi-tamatar-ka-bhav": [
    {
      writer: mahendra,
      age: hours(7),
      text: "आढ़ती की बात आधी सही है। उधार वही देता है। पर जिस बैंक की शाखा चालीस किलोमीटर दूर हो, उसका भी कहीं नाम आना चाहिए था।",
      likes: 19,
      replies: [
        { writer: harishAsWriter, age: hours(6.2), text: "सही पकड़ा। अगली कड़ी बैंक वाली सड़क पर ही है।", likes: 11 },
      ],
    },
    { writer: nikhat, age: hours(5), text: "आज सब्ज़ी वाली मुन्नी जी से मोलभाव नहीं किया।", likes: 34 },
  ],
};
