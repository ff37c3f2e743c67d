import { constants } from '#core/records/constants';
import { openRecord, record } from '#core/records/record';

export class ValueHolder extends /* @__PURE__ */ openRecord({
  value: 'any',
}) {}

export class ResponseEntity extends /* @__PURE__ */ record({
  body: { map: 'any' },
  statusCode: 'string',
  statusCodeValue: 'number',
}) {}

export const ResponseEntityEnums = {
  StatusCode: /* @__PURE__ */ constants(
    '_100', '_101', '_102', '_103', '_200', '_201', '_202', '_203', '_204', '_205', '_206', '_207', '_208',
    '_226', '_300', '_301', '_302', '_303', '_304', '_305', '_307', '_308', '_400', '_401', '_402', '_403',
    '_404', '_405', '_406', '_407', '_408', '_409', '_410', '_411', '_412', '_413', '_414', '_415', '_416',
    '_417', '_418', '_419', '_420', '_421', '_422', '_423', '_424', '_426', '_428', '_429', '_431', '_451',
    '_500', '_501', '_502', '_503', '_504', '_505', '_506', '_507', '_508', '_509', '_510', '_511',
  ),
};

export class UrlResponse extends /* @__PURE__ */ openRecord({
  url: 'string',
}) {}

export class BooleanAndMessageResponse extends /* @__PURE__ */ openRecord({}) {}
