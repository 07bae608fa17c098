/** What the club shows of itself to somebody who opens the app for the first time. */
export const welcomePages = [
  {
    image: "appWelcomeScreens/1_WelcomeScreen_BR.png",
    hed: "Fiction,\nforward.",
    dek: "Every month, we bring you a shortlist of the best new fiction we’ve come across. You pick what speaks to you, we send it your way.",
  },
  {
    image: "appWelcomeScreens/2_WelcomeScreen_BR.png",
    hed: "A well-chosen\nfew.",
    dek: "We bring you a mix of books likely to be in your sweet spot as well as intriguing outliers to tempt you further afield.",
  },
  {
    image: "appWelcomeScreens/3_WelcomeScreen_BR.png",
    hed: "More than\njust books.",
    dek: "Get our app to review the books you’re loving, track your path to rewards, and crush digital challenges (for IRL prizes).",
  },
  {
    image: "appWelcomeScreens/4_WelcomeScreen_BR.png",
    hed: "Read with\nyour ears.",
    dek: "Fit curated audiobooks from every genre into your commute, errands, trips, chores, and relaxation.",
  },
  {
    image: "appWelcomeScreens/5_WelcomeScreen_BR.png",
    hed: "We make big\nbreaks happen.",
    dek: "We’re committed to celebrating and championing emerging authors. Listen to our authors on our podcast, Tourlark.",
  },
];
