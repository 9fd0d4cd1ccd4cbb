/** A reason that users can select when they cancel a subscription or report a comment. */
interface ReasonOption {
  key: number;
  /** English label. When a subscription is cancelled, this text is also sent to the profile backend. */
  value: string;
  /** Hindi label. */
  hindi?: string;
}

/** List of reasons that users can select when they cancel a subscription. "Other" opens a text field. */
export const CANCEL_CONFIG: readonly ReasonOption[] = [
  { key: 1, value: "It’s too expensive. I am cutting down my expenses", hindi: "यह महंगा है और मुझे अपने खर्च कम करने हैं" },
  { key: 2, value: "Want to take a break from the news", hindi: "कुछ समय खबरों से दूर रहना है" },
  {
    key: 3,
    value: "I am no longer consuming enough content from Kestoria",
    hindi: "अब Kestoria पढ़ने-सुनने का समय कम मिलता है",
  },
  { key: 4, value: "Not enough subscriber-only benefits", hindi: "सब्सक्राइबरों को अलग से ज्यादा कुछ नहीं मिलता" },
  { key: 5, value: "Other", hindi: "कोई और वजह" },
];

/** List of reasons that users can select when they report a comment. The profile backend stores the key. */
export const REPORT_CONFIG: readonly (ReasonOption & { hindi: string })[] = [
  { key: 1, value: "It’s spam", hindi: "यह स्पैम है" },
  { key: 2, value: "Nudity or sexual activity", hindi: "नग्नता या यौन सामग्री" },
  { key: 3, value: "Hate speech or symbols", hindi: "नफरत फैलाने वाली बातें या प्रतीक" },
  { key: 4, value: "Violence or dangerous organisations", hindi: "हिंसा या खतरनाक संगठन" },
  { key: 5, value: "Bullying or harassment", hindi: "डराना-धमकाना या परेशान करना" },
  { key: 6, value: "Intellectual property violation", hindi: "किसी और की रचना की चोरी" },
  { key: 7, value: "False Information", hindi: "झूठी जानकारी" },
];

/** List of topics that users can select for feedback about the app. The profile backend stores the value. */
export const REPORT_ISSUE_CONFIG: readonly { value: number; label: string }[] = [
  { value: 1, label: "Technical Issue" },
  { value: 2, label: "User Feedback" },
  { value: 3, label: "Others" },
];
