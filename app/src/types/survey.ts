/** An option of any other type is not shown. */
export type SurveyQuestionType = "checkbox" | "radio" | "text" | "textarea";

export interface SurveyQuestionRecord {
  id: number;
  name: string;
  type: SurveyQuestionType;
  /** The id of the top-level option under which a child opens. */
  parent?: number;
  priority?: number | null;
}

export interface SurveyQuestionLists {
  parents: SurveyQuestionRecord[];
  children: SurveyQuestionRecord[];
}

export interface Survey {
  id: number;
  name?: string;
  surveyQuestions: SurveyQuestionLists;
}

export interface SurveyResponse {
  surveyId?: number;
  response: string;
  source: "app";
  surveyName?: string;
  klaviyoResponse: string | null;
}
