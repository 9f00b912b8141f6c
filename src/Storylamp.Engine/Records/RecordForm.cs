using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Storylamp.Engine.Records;

/// <summary>What is stored of one type: its fields, if it is a record, and how it is read and written.</summary>
public sealed class RecordForm
{
    internal RecordForm(IReadOnlyList<RecordField> fields, Func<JsonSerializerOptions, JsonTypeInfo> describe) =>
        (Fields, Describe) = (fields, describe);

    internal IReadOnlyList<RecordField> Fields { get; }

    internal Func<JsonSerializerOptions, JsonTypeInfo> Describe { get; }
}
