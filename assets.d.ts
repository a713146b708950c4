declare module '*.ttf' {
  const file: number;
  export default file;
}
declare module '*.wasm' {
  const file: number;
  export default file;
}
