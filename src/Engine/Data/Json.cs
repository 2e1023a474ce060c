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
    private static JsonSerializerOptions reading = null!;
    private static JsonSerializerOptions writing = null!;
    private static int version = -1;

    private static JsonSerializerOptions Reading
    {
        get { Refresh(); return reading; }
    }

    private static JsonSerializerOptions Writing
    {
        get { Refresh(); return writing; }
    }

    public static T? Read<T>(string text) => (T?)Read(text, typeof(T));

    public static object? Read(string text, Type type) =>
        text.Contains(TypeHints.TypeKey) ? TypeHints.Inlined(Parse(text)).Deserialize(type, Reading) : JsonSerializer.Deserialize(text, type, Reading);

    /// <summary>One line of text.</summary>
    public static string Write<T>(T value) => Write(value, typeof(T));

    public static string Write(object? value, Type declaredType)
    {
        var text = JsonSerializer.Serialize(value, declaredType, Writing);
        return text.Contains(TypeHints.InlineKey) ? TypeHints.Wrapped(Parse(text))!.ToJsonString(Writing) : text;
    }

    /// <summary>A document to walk through; keys keep their order.</summary>
    public static JsonNode? Parse(string text) =>
        JsonNode.Parse(text, documentOptions: new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip });

    /// <summary>A copy that shares nothing with the original.</summary>
    public static T Copy<T>(T value) => Read<T>(Write(value))!;

    private static void Refresh()
    {
        if (version == TypeNames.Version) return;
        version = TypeNames.Version;
        reading = Create(info => TypeHints.AddKnownTypes(info, withDeclared: true));
        writing = Create(info => TypeHints.AddKnownTypes(info, withDeclared: false));
    }

    private static JsonSerializerOptions Create(Action<JsonTypeInfo> addKnownTypes) => new()
    {
        IncludeFields = true,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowOutOfOrderMetadataProperties = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new EnumConverterFactory(), new SingleConverter(), new DoubleConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { addKnownTypes } },
    };
}
