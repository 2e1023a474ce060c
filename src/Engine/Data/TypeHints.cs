using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vitrail.Engine;

/// <summary>
/// Where a value's class differs from the declared one, data wraps it in an object of two keys: the class's name and
/// the value. The serialiser wants the name inside the value, so texts with hints are rewritten on their way.
/// </summary>
internal static class TypeHints
{
    public const string TypeKey = "\"__type__\"";
    public const string InlineKey = "\"$type\"";

    public static string Inlined(string text) => text.Contains(TypeKey) ? Inlined(Json.Parse(text))!.ToJsonString() : text;

    public static JsonNode? Inlined(JsonNode? node)
    {
        switch (node)
        {
            case JsonArray list:
                return new JsonArray([.. list.Select(item => Inlined(item))]);
            case JsonObject { Count: 2 } hinted when hinted["__type__"] is JsonValue type && hinted.ContainsKey("__value__"):
                var value = Inlined(hinted["__value__"]);
                (value as JsonObject)?.Insert(0, "$type", TypeNames.WithoutAssembly(type.GetValue<string>()));
                return value;
            case JsonObject record:
                return new JsonObject(record.Select(pair => KeyValuePair.Create(pair.Key, Inlined(pair.Value))));
            default:
                return node?.DeepClone();
        }
    }

    public static JsonNode? Wrapped(JsonNode? node)
    {
        switch (node)
        {
            case JsonArray list:
                return new JsonArray([.. list.Select(item => Wrapped(item))]);
            case JsonObject record:
                var plain = new JsonObject(
                    from pair in record
                    where pair.Key != "$type"
                    select KeyValuePair.Create(pair.Key, Wrapped(pair.Value))
                );
                return record["$type"] is { } type ? new JsonObject { ["__type__"] = type.DeepClone(), ["__value__"] = plain } : plain;
            default:
                return node?.DeepClone();
        }
    }

    /// <summary>A hint may also name the declared class itself, but a value of that class is written without one.</summary>
    public static void AddKnownTypes(JsonTypeInfo info, bool withDeclared)
    {
        if (info.Kind != JsonTypeInfoKind.Object || info.Type.IsSealed || info.Type.IsValueType)
            return;
        var derived = TypeNames.DerivedFrom(info.Type).DistinctBy(known => known.Type).ToArray();
        if (derived.Length == 0)
            return;
        info.PolymorphismOptions = new() { UnknownDerivedTypeHandling = JsonUnknownDerivedTypeHandling.FailSerialization };
        foreach (var (name, type) in derived)
            if (!type.IsAbstract && !type.ContainsGenericParameters)
                info.PolymorphismOptions.DerivedTypes.Add(new(type, name));
        if (withDeclared && !info.Type.IsAbstract && TypeNames.NameOf(info.Type) is { } own)
            info.PolymorphismOptions.DerivedTypes.Add(new(info.Type, own));
    }
}
