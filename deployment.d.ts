// The bundler answers this module name with the chosen deployment's settings file.
declare module 'deployment' {
  const settings: typeof import('./deployment/sample.json');
  export default settings;
}
