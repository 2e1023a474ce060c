/*
 * Turns a table into JSON nodes first and then lays out the text by hand, because the serializer's
 * own indenting can't keep a row on one line. The depth decides the layout: sheets, then rows,
 * then everything below on a single line.
 */
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Vitrail.Tables;

/// <summary>Writes a table with one row on each line, so that changes are easy to read.</summary>
public static class TableText
{
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        Converters = { new JsonStringEnumConverter() },
    };

    /// <summary>
    /// The table has to serialize to a JSON object, since each top-level member becomes a sheet; a
    /// list or plain value throws.
    /// </summary>
    public static string Of(object table)
    {
        var sheets = JsonSerializer.SerializeToNode(table, Options)!.AsObject().Select(sheet => $"  {Quoted(sheet.Key)}: {SheetText(sheet.Value)}");
        return $"{{\n{string.Join(",\n", sheets)}\n}}\n";
    }

    private static string SheetText(JsonNode? sheet)
    {
        // Only the first row is examined: `[{"a": [{"b": 1}]}]` gets a line per row, while `[{"a":
        // 1}, {"a": 2}]` stays on one line.
        if (sheet is JsonArray and [JsonObject first, ..] && first.Any(member => member.Value is JsonArray and [JsonObject, ..]))
            return $"[\n{string.Join(",\n", sheet.AsArray().Select(row => $"    {RowText(row)}"))}\n  ]";
        if (sheet is not JsonObject { Count: > 0 } rows) return RowText(sheet);
        return $"{{\n{string.Join(",\n", rows.Select(row => $"    {Quoted(row.Key)}: {RowText(row.Value)}"))}\n  }}";
    }

    /// <summary>One line with a blank after each comma and colon.</summary>
    private static string RowText(JsonNode? row) => row switch
    {
        JsonObject { Count: 0 } => "{}",
        JsonObject record => $"{{ {string.Join(", ", record.Select(member => $"{Quoted(member.Key)}: {RowText(member.Value)}"))} }}",
        JsonArray list => $"[{string.Join(", ", list.Select(RowText))}]",
        null => "null",
        _ => row.ToJsonString(Options),
    };

    /// <summary>
    /// Shares the options with the values, so keys are escaped alike.
    /// </summary>
    private static string Quoted(string text) => JsonSerializer.Serialize(text, Options);
}
