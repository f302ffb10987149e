const fs = require('node:fs');
const path = require('node:path');

const readIndex = () => fs.readFileSync(path.join(__dirname, '../src/components/kit/index.ts'), 'utf8');

/** Which file each component of the kit comes from. */
function filesOf(index) {
  const files = new Map();
  for (const [, names, file] of index.matchAll(/export \{([^}]*)\} from '([^']*)'/g)) {
    for (const name of names.split(',')) files.set(name.trim(), file.replace('./', '@/components/kit/'));
  }
  return files;
}

const kitIndex = readIndex();
let files = filesOf(kitIndex);

function fileOf(name) {
  // The kit may have grown since the bundler started.
  if (!files.has(name)) files = filesOf(readIndex());
  return files.get(name);
}

/**
 * Pages take components from the kit's index. This has each come from its own file, so that a page loads what it
 * uses and not the whole kit.
 */
function directKitImports({types}) {
  return {
    visitor: {
      ImportDeclaration(declaration) {
        const {source, specifiers, importKind} = declaration.node;
        if (source.value !== '@/components/kit' || importKind === 'type') return;
        declaration.replaceWithMultiple(
          specifiers
            .filter(specifier => specifier.importKind !== 'type')
            .map(specifier => {
              const file = fileOf(specifier.imported.name);
              if (!file) throw declaration.buildCodeFrameError(`The kit has no ${specifier.imported.name}`);
              return types.importDeclaration([specifier], types.stringLiteral(file));
            }),
        );
      },
    },
  };
}

module.exports = {directKitImports, kitIndex};
