/** A picture: its address when it is imported `with { loader: 'dataurl' }`, its markup `with { loader: 'text' }`. */
declare module '*.svg' {
  const picture: string;
  export default picture;
}
