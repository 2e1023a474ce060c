using System.Text.Json.Nodes;

namespace Vitrail.Battle.AI.Authoring;

/// <summary>Writes a tree with one node on each line, and without the members that have their default.</summary>
public static class TreeText
{
    private const string TypeKey = "__type__";
    private const string ValueKey = "__value__";

    public static string Of(BehaviourTree tree)
    {
        var json = Json.Parse(Json.Write(tree))!;
        RemoveDefaults(json["root"]!.AsObject(), typeof(Root));
        return $"{Write(json, indent: "")}\n";
    }

    private static void RemoveDefaults(JsonObject members, Type type)
    {
        var defaults = Json.Parse(Json.Write(Activator.CreateInstance(type), type))!;
        foreach (var (key, value) in members.ToList())
        {
            if (JsonNode.DeepEquals(value, defaults[key]))
                members.Remove(key);
            JsonNode?[] parts = value is JsonArray list ? [.. list] : [value];
            foreach (var part in parts.OfType<JsonObject>().Where(part => part.ContainsKey(TypeKey)))
                RemoveDefaults(part[ValueKey]!.AsObject(), TypeNames.Find((string)part[TypeKey]!)!);
        }
    }

    private static string Write(JsonNode? node, string indent) => node switch
    {
        JsonObject hinted when hinted.ContainsKey(TypeKey) => $"\n{indent} {Members(hinted, indent + " ")}",
        JsonObject record => Members(record, indent),
        JsonArray list => $"[{string.Join(",", list.Select(item => Write(item, indent)))}]",
        _ => node?.ToJsonString() ?? "null",
    };

    private static string Members(JsonObject record, string indent) =>
        $"{{{string.Join(",", record.Select(member => $"\"{member.Key}\":{Write(member.Value, indent)}"))}}}";
}
