export const SkipSurveyModal = (_props: { isVisible: boolean; closeAction: () => void }) => null;
