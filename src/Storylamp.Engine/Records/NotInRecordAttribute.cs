namespace Storylamp.Engine.Records;

/// <summary>Marks a public field that is not stored with its record.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotInRecordAttribute : Attribute;
