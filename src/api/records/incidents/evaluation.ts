import { openRecord, record } from '#core/records/record';

export class ComplaintEvaluationMultipleChoice extends /* @__PURE__ */ openRecord({}) {}

export class ComplaintEvaluationSingleChoice extends /* @__PURE__ */ openRecord({}) {}

export class ComplaintEvaluation extends /* @__PURE__ */ record({
  evaluationComments: 'string',
  evaluationStars: 'string',
  multipleChoiceQuestions: [ComplaintEvaluationMultipleChoice],
  singleChoiceQuestion: ComplaintEvaluationSingleChoice,
  srNumber: 'string',
}) {}
