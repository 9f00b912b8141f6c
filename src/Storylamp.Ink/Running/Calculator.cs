/*
 * Works on the state's stack of values: a step pops its operands and pushes its result. Run is the
 * entry for a step; it handles assignments, drops and operators and leaves the rest to Evaluate,
 * whose result it pushes. Operands come off in the reverse of the order in which the content
 * pushed them, so the order of the Pop calls is part of each instruction's meaning. Push and Pop
 * also serve the rest of the interpreter, which passes conditions, texts and arguments through the
 * same stack.
 */
using Storylamp.Ink.Compiled;

namespace Storylamp.Ink.Running;

/// <summary>Carries out the instructions that only work with values: variables, operators, counts, chances and lists.</summary>
internal static class Calculator
{
    private const int MaxStack = 100_000;
    private const int MaxShuffle = 10_000;

    public static void Push(StoryState state, InkValue value)
    {
        if (state.Stack.Count == MaxStack)
            throw new StoryException("A calculation grows without end");
        if (value.Kind == ValueKind.Text)
            state.Output.CountCalculated(value.Text);
        state.Stack.Add(value);
    }

    public static InkValue Pop(StoryState state)
    {
        // A missing operand becomes a StoryException, which the interpreter can report with its
        // place in the story.
        if (state.Stack.Count == 0)
            throw new StoryException("A calculation lacks a value");
        var value = state.Stack[^1];
        state.Stack.RemoveAt(state.Stack.Count - 1);
        return value;
    }

    public static void Run(StoryState state, CompiledStory story, Instruction step, int address)
    {
        switch (step.Op)
        {
            // Assignments and drops take a value and leave none; the steps that go to Evaluate
            // leave exactly one.
            case Op.SetGlobal or Op.SetLocal:
                Assign(state, step, Pop(state));
                break;
            case Op.Drop:
                Pop(state);
                break;
            case Op.Operator:
                Push(state, Operate(state, (Operator)step.Argument));
                break;
            default:
                Push(state, Evaluate(state, story, step, address));
                break;
        }
    }

    private static InkValue Evaluate(StoryState state, CompiledStory story, Instruction step, int address)
    {
        switch (step.Op)
        {
            case Op.ReadVariable:
                return Scope.Read(state, (Variable)step.Data!);
            case Op.Reference:
                return Scope.Refer(state, (Variable)step.Data!);
            case Op.Duplicate:
                // The value goes back once here and once more when Run pushes the result, which
                // makes two.
                var value = Pop(state);
                Push(state, value);
                return value;
            case Op.Visits:
                return VisitCounter.Count(state, ContainerAt((Target)step.Data!));
            case Op.ReadCount:
                return VisitCounter.Count(state, ContainerAt(PopTarget(state)));
            case Op.EarlierVisits:
                // The current visit is taken off, so a count of 1 gives 0 earlier visits.
                return VisitCounter.Count(state, story.OwnerOf(address)) - 1;
            case Op.TurnsSince:
                return VisitCounter.TurnsSince(state, ContainerAt(PopTarget(state)));
            case Op.Turns:
                return state.Flow.Turn;
            case Op.ChoiceCount:
                return state.Choices.Count;
            case Op.Shuffle:
                return Shuffle(state, story.OwnerOf(address).Path);
            case Op.Random:
                return PickNumber(state);
            case Op.SeedRandom:
                state.Flow.Seed = Pop(state).AsInt();
                // The last number feeds the next one, so it must be cleared for a seed to start
                // the same sequence again. The step still yields an empty value, because Run
                // pushes a result.
                state.Flow.LastRandom = 0;
                return default;
            case Op.ListFromNumber:
                // Arguments are evaluated from left to right: the number is popped first, so the
                // content must push the list's name before it.
                return MakeList(story.Lists, Pop(state).AsInt(), Pop(state).ToString());
            case Op.ListRange:
                var highest = Pop(state);
                var lowest = Pop(state);
                return Lists.Range(Pop(state).AsList(), lowest, highest);
            case Op.ListRandom:
                var list = Pop(state).AsList();
                // An empty list draws no number and so leaves the random sequence where it was.
                return list.Count == 0 ? InkList.Empty : InkList.Of(list.Raw[Chance.Next(ref state.Flow) % list.Count]);
            default:
                // This isn't a StoryException, so it is passed on without a place in the story,
                // even during lookahead.
                throw new InvalidOperationException($"{step.Op} isn't carried out here");
        }
    }

    private static void Assign(StoryState state, Instruction step, InkValue value)
    {
        var variable = (Variable)step.Data!;
        var isNew = step.Argument != 0;
        // Only a new local is declared in the frame; a new global is set directly, and for any
        // other assignment Scope.Set finds the variable.
        if (isNew && step.Op == Op.SetLocal)
            Scope.Declare(state, variable, value);
        else if (isNew)
            Scope.SetGlobal(state, variable, value);
        else
            Scope.Set(state, variable, value);
    }

    private static InkValue Operate(StoryState state, Operator action)
    {
        // The top value is the right operand: after 7 and then 2 were pushed, 7 is passed as the
        // left one.
        var value = Pop(state);
        return Operators.TakesTwo(action) ? Operators.Apply(action, Pop(state), value) : Operators.Apply(action, value);
    }

    private static InkValue Shuffle(StoryState state, string path)
    {
        var count = Pop(state).AsInt();
        var shown = Pop(state).AsInt();
        // The upper limit matters because Chance.Shuffle builds a list of that many items and
        // removes them one by one.
        return count is > 0 and <= MaxShuffle && shown >= 0
            ? Chance.Shuffle(state.Flow.Seed, path, shown, count)
            : throw new StoryException($"{count} items can't be shuffled");
    }

    private static InkValue PickNumber(StoryState state)
    {
        var highest = Pop(state).AsInt();
        var lowest = Pop(state).AsInt();
        // Calculated as long, because the span can exceed an int. For 1 to 6 the count is 6, and a
        // drawn 48271 leaves the remainder 1, which gives 2.
        var count = (long)highest - lowest + 1;
        if (count <= 0)
            throw new StoryException($"No random number is at least {lowest} and at most {highest}");
        return (int)(lowest + Chance.Next(ref state.Flow) % count);
    }

    private static InkValue MakeList(ListDefinitions lists, int number, string name)
    {
        var list = lists.Find(name) ?? throw new StoryException($"The story has no list {name}");
        return InkList.Of(list.Find(number));
    }

    private static Target PopTarget(StoryState state)
    {
        var value = Pop(state);
        return value.Kind == ValueKind.Target
            ? value.Target
            : throw new StoryException($"\"{value}\" is no place in the story; write -> before its name");
    }

    /// <summary>
    /// Visits are kept by container, so a place where no container begins is refused just like a
    /// missing one.
    /// </summary>
    private static Container ContainerAt(Target target) =>
        target.Container ?? throw new StoryException($"The story has no part {target.Path}");
}
