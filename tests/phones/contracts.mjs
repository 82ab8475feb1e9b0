/**
 * What a phone offers to the client's script, read from the installed packages: React Native's native modules from their
 * typed specs, Expo's from their Kotlin and Swift sources.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import flow from '@react-native/codegen/lib/parsers/flow/parser.js';
import typeScript from '@react-native/codegen/lib/parsers/typescript/parser.js';
import { root } from '../../scripts/setup.mjs';

/**
 * The prototype of a native module: whatever the module itself lacks is looked up here, and is a fault, also where the
 * client catches what comes of it. What a package reads while it is loaded is a value, which may be missing.
 */
export const lacking = (phone, name, parent) =>
  new Proxy(Object.create(parent), {
    get(target, member, module) {
      const isLoading = () => /loadModuleImplementation/.test(new Error().stack.split('\n')[4]);
      if (typeof member === 'string' && !(member in target) && !isLoading()) {
        phone.fault(`A phone's ${name} has no ${member}`);
      }
      return Reflect.get(target, member, module);
    },
  });

const packages = join(root, 'node_modules');
const read = (file) => readFileSync(join(packages, file), 'utf8');

const native = { android: ['ReactAndroid/src/main/java/**/*.{kt,java}'], ios: ['React/**/*.mm', 'Libraries/**/*.mm'] };

/** The native modules by name, each with its methods: their names and the types of their arguments. */
export function readNativeModules(os) {
  const implemented = new Set(
    globSync(native[os], { cwd: join(packages, 'react-native') })
      .flatMap((file) => read(`react-native/${file}`).match(/\bNative\w+Spec(?=JSI\b|\b)/g) ?? [])
      .map((name) => name.replace(/Spec$/, '')),
  );
  const own = globSync('react-native/src/private/**/Native*.js', { cwd: packages, exclude: ['**/devsupport/**'] });
  const libraries = globSync(['react-native-*/src/**/Native*.ts', '@react-native-*/*/src/Native*.ts'], {
    cwd: packages,
  });

  const modules = new Map();
  for (const file of [...own, ...libraries]) {
    if (!/TurboModuleRegistry\.get/.test(read(file))) continue;
    const parser = file.endsWith('.js') ? new flow.FlowParser() : new typeScript.TypeScriptParser();
    for (const [spec, { type, moduleName, spec: described }] of Object.entries(
      parser.parseFile(join(packages, file)).modules,
    )) {
      const isThere = implemented.has(spec) || moduleName.endsWith('Cxx') || libraries.includes(file);
      if (type !== 'NativeModule' || !isThere) continue;
      const methods = described.methods.map(({ name, typeAnnotation }) => {
        const { params } =
          typeAnnotation.type === 'NullableTypeAnnotation' ? typeAnnotation.typeAnnotation : typeAnnotation;
        return [name, params];
      });
      modules.set(moduleName, new Map(methods));
    }
  }
  return modules;
}

const sources = { android: 'expo*/android/src/main/**/*.kt', ios: 'expo*/ios/**/*.swift' };
const declared =
  /\b(?:Function|AsyncFunction|StaticFunction|StaticAsyncFunction|Property|Constant|Prop)\s*(?:<[^(]*>)?\(\s*"(\w+)"/g;
const exposed = /@JS\b[\s\S]*?\b(?:val|var|func?)\s+(\w+)/g;
const classes = /\bClass\((?:"\w+", )?(\w+)(?:::class|\.self)/g;

/** Expo's modules by name, each with the names of all that it and its classes and views declare. */
export function readExpoModules(os) {
  const modules = new Map();
  for (const file of globSync(sources[os], { cwd: packages })) {
    const text = read(file);
    const annotated = text.match(/@ExpoModule\("(\w+)"\)/)?.[1];
    const [, quoted, constant] = text.match(/\bModuleDefinition\b[\s\S]*?\bName\((?:"(\w+)"|(\w+))\)/) ?? [];
    const name = annotated ?? quoted ?? text.match(`\\b${constant} = "(\\w+)"`)?.[1];
    if (!name) continue;
    const members = [declared, classes, ...(annotated ? [exposed] : [])].flatMap((kind) =>
      [...text.matchAll(kind)].map(([, member]) => member),
    );
    modules.set(name, new Set(members));
  }
  return modules;
}

/** React Native's feature flags as a released phone has them. */
export function readFlags() {
  const flags = {};
  for (const file of ['ReactNativeFeatureFlagsDefaults.h', 'ReactNativeFeatureFlagsOverridesOSSStable.h']) {
    const text = read(`react-native/ReactCommon/react/featureflags/${file}`);
    for (const [, name, value] of text.matchAll(/(\w+)\(\) override\s*\{\s*return ([\w.]+);/g)) {
      flags[name] = () => JSON.parse(value);
    }
  }
  return flags;
}
