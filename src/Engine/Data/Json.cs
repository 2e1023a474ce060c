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
    private static readonly JsonSerializerOptions IndentedOptions = new()
    {
        WriteIndented = true,
        NewLine = "\n",
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };
    private static readonly JsonDocumentOptions Lenient = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };
    private static Options? options;

    /// <summary>
    /// Recreated when more type names are registered. Several threads may read at once, so both variants change together.
    /// </summary>
    private static Options Current
    {
        get
        {
            var version = TypeNames.Version;
            return options is { } known && known.Version == version
                ? known
                : options = new(
                    version,
                    Create(info => TypeHints.AddKnownTypes(info, withDeclared: true)),
                    Create(info => TypeHints.AddKnownTypes(info, withDeclared: false))
                );
        }
    }

    public static T? Read<T>(string text) => (T?)Read(text, typeof(T));

    public static object? Read(string text, Type type) =>
        text.Contains(TypeHints.TypeKey)
            ? TypeHints.Inlined(Parse(text)).Deserialize(type, Current.Reading)
            : JsonSerializer.Deserialize(text, type, Current.Reading);

    /// <summary>
    /// The same for tables: records of texts, numbers, lists and dictionaries, without type hints. The first time it is several times as
    /// fast.
    /// </summary>
    public static object? ReadTable(string text, Type type) => TableReader.Read(text, type);

    public static T? ReadTable<T>(string text) => (T?)ReadTable(text, typeof(T));

    /// <summary>One line of text.</summary>
    public static string Write<T>(T value) => Write(value, typeof(T));

    public static string Write(object? value, Type declaredType)
    {
        var text = JsonSerializer.Serialize(value, declaredType, Current.Writing);
        return text.Contains(TypeHints.InlineKey) ? TypeHints.Wrapped(Parse(text))!.ToJsonString(Current.Writing) : text;
    }

    /// <summary>The same, indented and split into lines.</summary>
    public static string[] WriteLines<T>(T value) => Parse(Write(value))?.ToJsonString(IndentedOptions).Split('\n') ?? ["null"];

    /// <summary>A document to walk through; keys keep their order.</summary>
    public static JsonNode? Parse(string text) => JsonNode.Parse(text, documentOptions: Lenient);

    /// <summary>A file of settings. If a key occurs twice, its last value counts.</summary>
    public static JsonObject ParseSettings(string text)
    {
        using var document = JsonDocument.Parse(text, Lenient);
        var settings = new JsonObject();
        foreach (var setting in document.RootElement.EnumerateObject())
            settings[setting.Name] = Parse(setting.Value.GetRawText());
        return settings;
    }

    /// <summary>Returns a deep copy.</summary>
    public static T Copy<T>(T value) => Read<T>(Write(value))!;

    /// <summary>How a record is read, with the names of its members.</summary>
    public static JsonTypeInfo ContractOf(Type type) => Current.Reading.GetTypeInfo(type);

    private static JsonSerializerOptions Create(Action<JsonTypeInfo> addKnownTypes) =>
        new()
        {
            IncludeFields = true,
            AllowTrailingCommas = true,
            ReadCommentHandling = JsonCommentHandling.Skip,
            AllowOutOfOrderMetadataProperties = true,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
            Converters = { new EnumConverterFactory(), new SingleConverter(), new DoubleConverter(), new ColorConverter() },
            TypeInfoResolver = new DefaultJsonTypeInfoResolver
            {
                Modifiers = { addKnownTypes, HandWrittenAttribute.Apply, WritableMembersOnlyAttribute.Apply },
            },
        };

    private sealed record Options(int Version, JsonSerializerOptions Reading, JsonSerializerOptions Writing);
}
