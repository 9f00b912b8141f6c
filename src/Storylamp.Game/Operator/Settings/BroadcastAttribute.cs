namespace Storylamp.Game.Operator;

/// <summary>Marks the details of one kind of broadcast.</summary>
/// <param name="type">The kind, as the operator's settings name it.</param>
/// <param name="isPersonal">Whether it is told to single players, under "messages".</param>
[AttributeUsage(AttributeTargets.Class)]
public sealed class BroadcastAttribute(string type, bool isPersonal = false) : Attribute
{
    public string Type { get; } = type;

    public bool IsPersonal { get; } = isPersonal;

    /// <summary>What the details are read as, if not as the marked record.</summary>
    public Type? Form { get; init; }
}
