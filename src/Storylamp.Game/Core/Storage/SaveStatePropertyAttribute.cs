using Storylamp.Engine.Records;

namespace Storylamp.Game.Core;

/// <summary>Marks a record's field as part of the player's state on the server. A private one is stored in the file too.</summary>
/// <param name="name">The key on the server; the field's own name when empty.</param>
/// <param name="willNotTriggerPartialRequests">Whether a change of this field alone is no reason for an upload.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SaveStatePropertyAttribute(string name = "", bool willNotTriggerPartialRequests = false) : RecordFieldAttribute
{
    public string name { get; } = name;

    public bool willNotTriggerPartialRequests { get; } = willNotTriggerPartialRequests;

    public bool hasCustomName => name.Length > 0;
}
