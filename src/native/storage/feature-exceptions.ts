/** The kinds of error that device code raises. The spelling of the second one is part of the interface. */
export enum FeatureExceptionKind {
  INPUT_EXCEPTION = 'inputexception',
  FEATURE_EXCEPTION = 'featureeception',
  PLATFORM_EXCEPTION = 'platformexception',
}
