/**
 * Plays a chapter many times with random choices and collects everything that would trip a player.
 * Each walk goes on from the variables that some walk through the chapter before has left (`carried`),
 * as the game does. A line counts as read when it is dialogue; commands don't count.
 */
export function walk(newStory, rules, times, carried = []) {
  const problems = new Set()
  let shortest = Infinity
  let longest = 0
  const left = []

  for (let run = 0; run < times; run++) {
    const story = newStory()
    story.onError = message => problems.add(`story error: ${message}`)
    restore(story.variablesState, carried[run % carried.length])
    rules.begin(story, message => problems.add(message))
    let read = 0

    for (let steps = 0; ; steps++) {
      if (steps > 3000) {
        problems.add('goes round in circles')
        break
      }
      if (story.canContinue) {
        const line = story.Continue().trim()
        if (rules.line(line, story.currentTags)) read++
      } else if (story.currentChoices.length > 0) {
        const texts = story.currentChoices.map(choice => choice.text)
        rules.choices(texts)
        story.ChooseChoiceIndex(Math.floor(Math.random() * texts.length))
      } else {
        break
      }
    }
    shortest = Math.min(shortest, read)
    longest = Math.max(longest, read)
    left.push(new Map([...story.variablesState._globalVariables.keys()].map(name => [name, story.variablesState[name]])))
  }
  return { problems: [...problems], shortest, longest, left }
}

function restore(variables, saved = new Map()) {
  for (const [name, value] of saved) {
    if (variables._globalVariables.has(name)) variables[name] = value
  }
}
