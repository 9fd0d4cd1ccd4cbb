import type { HindiTexts } from "./HindiTexts";

export const profile: HindiTexts<"profile"> = {
  firstName: "नाम",
  lastName: "उपनाम*",
  email: "ईमेल",
  mobile: "मोबाइल नंबर",
  firstNameExample: "जैसे: मेहर",
  lastNameExample: "जैसे: संधू",
  emailExample: "जैसे: meher@example.com",
  mobileExample: "जैसे: 9876543210",
  noFirstName: "अपना नाम लिखें",
  noLastName: "अपना उपनाम लिखें",
  noEmail: "अपना ईमेल लिखें",
  wrongMobile: "यह मोबाइल नंबर सही नहीं है",
  uploading: "तस्वीर अपलोड हो रही है",
  noAddress: "कुछ गड़बड़ हो गई। फिर से कोशिश करें",
};
