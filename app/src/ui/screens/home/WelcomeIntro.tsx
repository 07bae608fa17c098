export const WelcomeIntro = () => null;
