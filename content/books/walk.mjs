/**
 * Plays a chapter many times with random choices and collects everything that would trip a player.
 * A line counts as read when it is dialogue; commands don't count.
 */
export function walk(newStory, rules, times) {
  const problems = new Set()
  let shortest = Infinity
  let longest = 0

  for (let run = 0; run < times; run++) {
    const story = newStory()
    story.onError = message => problems.add(`story error: ${message}`)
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
  }
  return { problems: [...problems], shortest, longest }
}
