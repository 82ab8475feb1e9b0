const { transformIgnorePatterns } = require('jest-expo/jest-preset');
const { resolveBabelOptions } = require('jest-expo/src/resolveBabelOptions');

const babel = resolveBabelOptions(__dirname);

/** Unit tests stand beside the code they test; journeys in `tests/` run in a browser instead. */
module.exports = {
  preset: 'jest-expo',
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/.build/', '/tests/'],
  moduleNameMapper: {
    '^deployment$': '<rootDir>/deployment/sample.json',
    // Their builds for phones are modules of a form that jest does not load.
    '^react-redux$': require.resolve('react-redux'),
    '^redux$': require.resolve('redux'),
  },
  transform: {
    // The client is compiled with the React Compiler, so its tests are too.
    '\\.[jt]sx?$': [
      require.resolve('babel-jest', { paths: [require.resolve('jest-expo/package.json')] }),
      // Jest can't load a part of the script by itself.
      {
        ...babel,
        plugins: ['@babel/plugin-transform-dynamic-import'],
        caller: { ...babel.caller, supportsReactCompiler: true },
      },
    ],
  },
  // Shipped only as modules that jest must compile.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', '(?!(echarts|zrender|')),
  // On a busy machine the first drawing of a page takes long.
  testTimeout: 60_000,
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
};
