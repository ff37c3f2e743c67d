/** A picture that is imported `with { loader: 'dataurl' }`. */
declare module '*.svg' {
  const address: string;
  export default address;
}
