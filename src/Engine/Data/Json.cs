using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Vitrail.Engine;

/// <summary>
/// Reads and writes records: public fields, public properties, and others marked <see cref="JsonIncludeAttribute"/>,
/// under their exact names. Unknown keys are skipped; absent ones keep what the constructor set.
/// </summary>
public static class Json
{
    private static JsonSerializerOptions? options;
    private static int optionsVersion = -1;

    private static JsonSerializerOptions Options
    {
        get
        {
            if (options != null && optionsVersion == TypeNames.Version) return options;
            optionsVersion = TypeNames.Version;
            return options = Create();
        }
    }

    public static T? Read<T>(string text) => (T?)Read(text, typeof(T));

    public static object? Read(string text, Type type) =>
        text.Contains(TypeHints.TypeKey) ? TypeHints.Inlined(Parse(text)).Deserialize(type, Options) : JsonSerializer.Deserialize(text, type, Options);

    /// <summary>One line of text.</summary>
    public static string Write<T>(T value) => Write(value, typeof(T));

    public static string Write(object? value, Type declaredType)
    {
        var text = JsonSerializer.Serialize(value, declaredType, Options);
        return text.Contains(TypeHints.InlineKey) ? TypeHints.Wrapped(Parse(text))!.ToJsonString(Options) : text;
    }

    /// <summary>A document to walk through; keys keep their order.</summary>
    public static JsonNode? Parse(string text) =>
        JsonNode.Parse(text, documentOptions: new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });

    /// <summary>A copy that shares nothing with the original.</summary>
    public static T Copy<T>(T value) => Read<T>(Write(value))!;

    private static JsonSerializerOptions Create() => new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowOutOfOrderMetadataProperties = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new EnumConverterFactory(), new SingleConverter(), new DoubleConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { TypeHints.AddKnownTypes, HandWrittenAttribute.Apply } },
    };
}
