import type { NotificationEvent } from "./notificationEvents";

/** Hindi texts for the nudges of `notificationEventConfig`. */
export const nudgesInHindi: Readonly<
  Record<string, Pick<NotificationEvent, "heading" | "title" | "description" | "button_name">>
> = {
  subscription_notification: {
    heading: "स्वतंत्र पत्रकारिता का साथ दें",
    title: "वेलमोरन",
    description: "अभी सब्सक्राइब करें, ताकि आपकी पसंद का कुछ भी न छूटे।",
    button_name: "अभी सब्सक्राइब करें",
  },
  subscription_expired: {
    title: "आपका सब्सक्रिप्शन जल्द खत्म होने वाला है!",
    description: "अभी रिन्यू करें, ताकि आपकी पसंद का कुछ भी न छूटे।",
  },
  gift_subscrption_remainder: {
    title: "हमारा काम पसंद आ रहा है? तो इसे अपनों को भी गिफ्ट करें।",
    description: "अब आप अपनों को खबरें, सब्सक्रिप्शन और हमारे Kestoria स्टोर का सामान गिफ्ट कर सकते हैं।",
    button_name: "सब्सक्रिप्शन गिफ्ट करें",
  },
  new_product_added: {
    title: "पूरे स्टोर पर 50% की छूट। अपनी विशलिस्ट की चीजें अभी खरीदें!",
    description: "Kestoria स्टोर से अपने पहले ऑर्डर पर 10% की छूट और पाएं। ऑफर आज आधी रात तक है।",
  },
  discount: {
    title: "Kestoria स्टोर पर देखें हमारा खास सामान।",
    description: "Kesto बैज, टी-शर्ट, कप और बहुत कुछ हमारे स्टोर पर आपका इंतजार कर रहा है।",
  },
  kesto_Valdra_subscription: {
    title: "KESTO VALDRA का नया प्रोजेक्ट आ गया है। मौका निकलने से पहले देखें!",
    description: "KESTO VALDRA का नया प्रोजेक्ट आ गया है। मौका निकलने से पहले देखें!",
  },
  rating_app: {
    title: "हमारा ऐप पसंद आ रहा है? तो इसे रेटिंग दें।",
    description: "हमारा ऐप पसंद आ रहा है? तो इसे रेटिंग दें।",
    button_name: "ऐप को रेटिंग दें",
  },
};
