namespace Storylamp.Engine.Records;

/// <summary>Marks a private field that belongs to its record's stored form.</summary>
[AttributeUsage(AttributeTargets.Field)]
public class RecordFieldAttribute : Attribute;
