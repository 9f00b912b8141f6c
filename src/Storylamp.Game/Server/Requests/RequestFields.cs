using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using Storylamp.Engine.Records;

namespace Storylamp.Game.Server;

/// <summary>Turns the public fields of a request into the fields of a form.</summary>
public static class RequestFields
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = new();

    /// <summary>The request's own fields first, then those of its base classes; texts before bytes.</summary>
    public static MultipartFormDataContent Of(object request)
    {
        var form = new MultipartFormDataContent().TextParameter("_clientVersion", ProtocolUtils.GetVersion());
        var binary = new List<(string Name, byte[] Value)>();
        foreach (var field in Known.GetOrAdd(request.GetType(), type => [.. FieldsOf(type)]))
        {
            var value = field.GetValue(request);
            if (value is byte[] bytes)
                binary.Add((field.Name, bytes));
            else if (value != null)
                form.TextParameter(field.Name, ToText(value));
            else if (!MayBeAbsent(field))
                throw new ArgumentNullException(field.Name);
        }
        binary.ForEach(pair => form.BinaryParameter(pair.Name, pair.Value));
        return form;
    }

    private static IEnumerable<FieldInfo> FieldsOf(Type? type) => type == null
        ? []
        : type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly).Concat(FieldsOf(type.BaseType));

    private static bool MayBeAbsent(FieldInfo field) =>
        field.IsDefined(typeof(OptionalAttribute)) || Nullable.GetUnderlyingType(field.FieldType) != null;

    /// <summary>Plain values as such, an enumeration by its member's name, anything else as JSON.</summary>
    private static string ToText(object value) => value switch
    {
        string text => text,
        Enum or bool or int or long or float or double => Convert.ToString(value, CultureInfo.InvariantCulture)!,
        _ => RecordJson.WriteWhole(value),
    };
}
