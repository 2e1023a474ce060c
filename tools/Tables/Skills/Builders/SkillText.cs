/*
 * Turns a built SkillFrameConfig into indented JSON whose extras and events are themselves strings
 * of one-line JSON. Of fills those strings from the objects, checks that the events parse back to
 * the same, and then writes the whole record. Each of these steps goes through WithoutDefaults,
 * which serializes a record and prunes it against a fresh instance of its type.
 */
using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vitrail.Tables;

/// <summary>Writes a skill file with one event on each line and without the members that have their default.</summary>
public static class SkillText
{
    private const string ValueKey = "__value__";

    private static readonly JsonSerializerOptions OneLine = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
    private static readonly JsonSerializerOptions Indented = new(OneLine) { WriteIndented = true, NewLine = "\n" };
    private static readonly Dictionary<Type, JsonNode> Defaults = [];

    public static string Of(SkillFrameConfig skill)
    {
        skill.extras = skill.extrasObject == null ? [] : [WithoutDefaults(skill.extrasObject).ToJsonString(OneLine)];
        skill.events = skill.eventCollection.Count == 0 ? [] : [.. Lines(skill.eventCollection)];
        if (Json.Write(skill.ParseEventCollection()) != Json.Write(skill.eventCollection))
            throw new InvalidOperationException($"The game would read other events than were declared:\n{string.Join('\n', skill.events)}");
        return $"{WithoutDefaults(skill).ToJsonString(Indented)}\n";
    }

    /// <summary>
    /// The lines joined form one JSON array. Two phases of one event each give [{"events":[ then
    /// the event, ]},{"events":[ then the event, and ]}].
    /// </summary>
    private static IEnumerable<string> Lines(List<EventCollection> phases)
    {
        foreach (var (number, phase) in phases.Index())
        {
            yield return number == 0 ? "[{\"events\":[" : "]},{\"events\":[";
            foreach (var (index, skillEvent) in phase.events.Index())
                yield return WithoutDefaults(skillEvent).ToJsonString(OneLine) + (index < phase.events.Count - 1 ? "," : "");
        }
        yield return "]}]";
    }

    private static JsonNode WithoutDefaults(object record)
    {
        var json = ToJson(record);
        RemoveDefaults(json, record);
        return json;
    }

    /// <summary>
    /// Walks the JSON and the object side by side. List items are pruned but never removed, so
    /// positions hold; a struct that differs from its default stays whole.
    /// </summary>
    private static void RemoveDefaults(JsonNode? json, object? value)
    {
        if (json is JsonArray items && value is IList list)
            foreach (var (index, item) in items.Index()) RemoveDefaults(item, list[index]);
        if (json is not JsonObject record || value is null or ValueType) return;

        var members = record[ValueKey]?.AsObject() ?? record;
        var type = value.GetType();
        if (!Defaults.TryGetValue(type, out var defaults)) Defaults[type] = defaults = ToJson(Activator.CreateInstance(type)!);
        // ToList takes a copy, because removing from the object while enumerating it would throw.
        foreach (var (key, member) in members.ToList())
        {
            if (JsonNode.DeepEquals(member, defaults[key])) members.Remove(key);
            else RemoveDefaults(member, type.GetField(key)?.GetValue(value));
        }
    }

    /// <summary>
    /// Unwraps a record written under the value key; the clone has no parent node.
    /// </summary>
    private static JsonNode ToJson(object record)
    {
        var json = Json.Parse(Json.Write(record, record.GetType()))!;
        return json[ValueKey]?.DeepClone() ?? json;
    }
}
