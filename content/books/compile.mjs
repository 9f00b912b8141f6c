// Compiles every .ink file to the .json beside it.
//
//   npm install inkjs            (once, in any folder outside the repository)
//   node <repository>/content/books/compile.mjs [folder]
//
// Run it from the folder that holds node_modules. Without a folder it compiles all books. Whether a story works on the
// stage is checked by the content's build, which also refuses a story that has changed since it was compiled.
import { createHash } from 'node:crypto'
import fs from 'node:fs'
import path from 'node:path'
import { createRequire } from 'node:module'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { keepPlaces } from './places.mjs'

const findInkjs = () => {
  try {
    return createRequire(path.join(process.cwd(), 'x.js')).resolve('inkjs/full')
  } catch {
    console.error('The package inkjs is not in this folder. Run "npm install inkjs" in any folder outside the repository, and start this script from there.')
    process.exit(1)
  }
}
const inkjs = findInkjs()
const { Compiler, CompilerOptions } = (await import(pathToFileURL(inkjs))).default
const root = process.argv[2] ?? path.dirname(fileURLToPath(import.meta.url))

// Tells the build which text a compiled story belongs to; line ends don't count, as they change with the system.
const stamp = text => createHash('sha256').update(text.replaceAll('\r\n', '\n')).digest('hex').slice(0, 16)

// The knots, stitches and labels of a compiled story, by their names.
const partsOf = json => {
  const parts = new Set()
  const look = container => {
    for (const item of container) if (Array.isArray(item)) look(item)
    for (const [name, part] of Object.entries(container.at(-1) ?? {})) {
      if (name === '#n') parts.add(part)
      if (!Array.isArray(part)) continue
      parts.add(name)
      look(part)
    }
  }
  look(JSON.parse(json).root)
  return [...parts].filter(name => !/^([cgs]-\d+|global decl)$/.test(name))
}

for (const name of fs.readdirSync(root, { recursive: true }).filter(name => name.endsWith('.ink')).sort()) {
  const file = path.join(root, name)
  const report = message => {
    process.exitCode = 1
    console.error(`${file}: ${message}`)
  }
  try {
    const text = fs.readFileSync(file, 'utf8').replace(/^\uFEFF/, '')
    const story = new Compiler(text, new CompilerOptions(null, [], false, report)).Compile()
    if (!story) continue
    const target = file.replace(/\.ink$/, '.json')
    const content = JSON.parse(story.ToJson())
    keepPlaces(content.root)
    const compiled = JSON.stringify(content)
    if (fs.existsSync(target)) {
      const parts = partsOf(compiled)
      for (const part of partsOf(fs.readFileSync(target, 'utf8')).filter(part => !parts.includes(part)))
        console.warn(`${file}: "${part}" is gone. If players have this chapter, those who stopped there begin it again. Better leave the old name.`)
    }
    fs.writeFileSync(target, `{"compiledFrom":"${stamp(text)}",${compiled.slice(1)}\n`)
  } catch (error) {
    if (!process.exitCode) report(error.message)
  }
}
