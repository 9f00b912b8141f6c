// Saved games know their place in a knot by the numbers of its parts. A turn of the story ("# instant_emotion") may be
// marked when players have the chapter already; this lets its tags share one part with what stands before them, so that
// the places after it keep their numbers.

const isContainer = part => Array.isArray(part)

const follow = (container, name) =>
  /^\d+$/.test(name)
    ? container[name]
    : container.at(-1)?.[name] ?? container.find(part => isContainer(part) && part.at(-1)?.['#n'] === name)

/** The numbers that diverts have in their paths, each with the container that it counts in. */
const findNumbers = root => {
  const numbers = []
  const look = (part, around) => {
    if (!part || typeof part !== 'object') return
    const inner = isContainer(part) ? [part, ...around] : around
    Object.values(part).forEach(value => look(value, inner))
    if (typeof part['->'] !== 'string') return
    const path = part['->'].split('.')
    let container = path[0] ? root : undefined
    let ups = 0
    path.forEach((name, at) => {
      if (name === '') return
      if (name === '^') container = around[ups++]
      else {
        if (/^\d+$/.test(name)) numbers.push({ divert: part, at, container, number: +name })
        container = follow(container, name)
      }
    })
  }
  look(root, [])
  return numbers
}

export const keepPlaces = root => {
  const numbers = findNumbers(root)
  const look = container => {
    if (!container || typeof container !== 'object') return
    Object.values(container).forEach(look)
    if (!isContainer(container)) return
    for (let tag; (tag = container.indexOf('^instant_emotion')) >= 0; ) {
      const line = container.findLastIndex((part, index) => index < tag && /^\^\w+: /.test(part))
      // The narrator has no other tags; whoever speaks has an expression.
      const first = container[line].startsWith('^Narrator') ? line : tag - 2
      const shared = container.slice(first, tag + 2)
      container.splice(first, shared.length, [...shared, null])
      for (const place of numbers) if (place.container === container && place.number > first) place.number -= shared.length - 1
    }
  }
  look(root)
  for (const { divert, at, number } of numbers) {
    const path = divert['->'].split('.')
    path[at] = number
    divert['->'] = path.join('.')
  }
}
