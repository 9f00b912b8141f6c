/*
 * Writes one InkValue as one JSON value that ValueReader can tell apart by its form. Write covers
 * the kinds that JSON has itself and wraps the others in an object, whose properties come from
 * WriteContent.
 */
using System.Text.Json;

namespace Storylamp.Ink.Saving;

/// <summary>Writes values so that each kind can be told from the others: what JSON has no kind for is an object.</summary>
internal sealed class ValueWriter(Utf8JsonWriter json)
{
    public void Write(InkValue value)
    {
        switch (value.Kind)
        {
            case ValueKind.None:
                json.WriteNullValue();
                break;
            case ValueKind.Bool:
                json.WriteBooleanValue(value.Whole != 0);
                break;
            case ValueKind.Int:
                json.WriteNumberValue(value.Whole);
                break;
            case ValueKind.Text:
                json.WriteStringValue(value.Text);
                break;
            // The braces are written here, so WriteContent must write properties only.
            default:
                json.WriteStartObject();
                WriteContent(value);
                json.WriteEndObject();
                break;
        }
    }

    /// <summary>
    /// The first property written names the kind, and ValueReader decides by it, so the order
    /// within a case matters.
    /// </summary>
    private void WriteContent(InkValue value)
    {
        switch (value.Kind)
        {
            // As bits, since JSON has no infinity.
            case ValueKind.Float:
                json.WriteNumber("float", BitConverter.SingleToInt32Bits(value.Single));
                break;
            case ValueKind.List:
                WriteNames("list", value.List.Raw.Select(item => item.FullName));
                // Origins are written as well because the items of an empty list can't tell which
                // lists it belongs to.
                WriteNames("origins", value.List.Origins.Select(origin => origin.Name));
                break;
            case ValueKind.Target:
                json.WriteString("target", value.Target.Path);
                break;
            case ValueKind.Reference:
                json.WriteString("reference", value.Reference.Variable.Name);
                // The name alone isn't enough, as several calls can each have a variable of that
                // name.
                json.WriteNumber("depth", value.Reference.Depth);
                break;
            default:
                // Any kind without a case of its own ends up here and would be read back as a tag,
                // so a new kind needs its own case.
                json.WriteString("tag", value.ToString());
                break;
        }
    }

    private void WriteNames(string property, IEnumerable<string> names)
    {
        json.WriteStartArray(property);
        foreach (var name in names)
            json.WriteStringValue(name);
        json.WriteEndArray();
    }
}
