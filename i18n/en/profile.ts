/** The form for editing the user's profile. */
export const profile = {
  firstName: "First Name",
  lastName: "Last Name*",
  email: "Email id",
  mobile: "Mobile Number",
  firstNameExample: "Example: Meher",
  lastNameExample: "Example: Sandhu",
  emailExample: "Example: meher@example.com",
  mobileExample: "Example: 9876543210",
  noFirstName: "Please enter first name",
  noLastName: "Please enter last name",
  noEmail: "Please enter your email",
  wrongMobile: "Invalid mobile number",
  uploading: "Uploading Profile Picture",
  noAddress: "Something went wrong. Try again",
};
