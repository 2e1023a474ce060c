using Vitrail.Battle.AI;

namespace Vitrail.Battle;

/// <summary>Loads, reads and writes behaviour trees.</summary>
public static partial class AIUtils
{
    public const string AI_PATH = "AI/Behaviour";

    /// <summary>The tag of combatants without a tree.</summary>
    public const string NULL_AI_TAG = "NULL";

    /// <summary>Parsed trees by asset name. They are only ever copied, never linked or run.</summary>
    private static readonly RunState<Dictionary<string, BehaviourTree?>> MasterTrees = new(() => []);

    /// <summary>Tags may come from a downloaded table, so only plain names become a path.</summary>
    public static string PathOf(string tag) => Utils.IsPlainName(tag) ? $"{AI_PATH}/{tag}" : throw InvalidTag(tag);

    /// <summary>Resolves with null for <see cref="NULL_AI_TAG"/>.</summary>
    public static Promise<AIAsset?> LoadAI(string tag)
    {
        if (tag == NULL_AI_TAG)
            return Promise<AIAsset?>.Resolved(null);
        return Utils.IsPlainName(tag)
            ? ResourceLoaderPromise.Load<AIAsset>(PathOf(tag), ResourceContext.Dungeon, ResourceLoadMode.Async)
            : Promise<AIAsset?>.Rejected(InvalidTag(tag));
    }

    public static AIAsset? LoadAIInstant(string tag) => Resources.Load<AIAsset>(PathOf(tag));

    /// <summary>A copy of the master tree of that name, which is parsed at the first request; null when it cannot be read.</summary>
    public static BehaviourTree? DeserializeTreeRunTime(string[]? lines, string name)
    {
        var master = MasterTrees.Value[name] = MasterTrees.Value.GetValueOrDefault(name) ?? DeserializeTree(lines, name);
        return LogFailure($"copy the tree {name}", () => ObjectGraph.Copy(master));
    }

    /// <summary>An empty tree for no lines; null when they cannot be read.</summary>
    /// <param name="name">For the log.</param>
    public static BehaviourTree? DeserializeTree(string[]? lines, string name = "") =>
        lines is not { Length: > 0 } ? new() : LogFailure($"read the tree {name}", () => Json.Read<BehaviourTree>(string.Concat(lines)));

    public static CopyData? DeserializeCopyData(string[]? lines) =>
        lines is not { Length: > 0 } ? null : LogFailure("read a copied node", () => Json.Read<CopyData>(string.Concat(lines)));

    public static string[]? SerializeTree(BehaviourTree? tree) => Serialize(tree);

    public static string[]? SerializeNode(AINode? node) => Serialize(node);

    public static string[]? SerializeCopyData(CopyData? copyData) => Serialize(copyData);

    public static AINode? CreateNode(Type type) => Create<AINode>(type);

    public static AI.Service? CreateService(Type type) => Create<AI.Service>(type);

    public static Constraint? CreateConstraint(Type type) => Create<Constraint>(type);

    public static bool IsSameOrSubclass(Type type, Type baseType) => type == baseType || type.IsSubclassOf(baseType);

    public static string GenerateUniqueStringID() => Guid.NewGuid().ToString("N");

    private static ArgumentException InvalidTag(string tag) => new($"Invalid AI tag '{tag}'");

    private static T? Create<T>(Type type)
        where T : class => !type.IsAbstract && type.IsSubclassOf(typeof(T)) ? (T?)Activator.CreateInstance(type) : null;

    private static string[]? Serialize<T>(T? value)
        where T : class => value == null ? null : LogFailure($"write a {typeof(T).Name}", () => Json.WriteLines(value));

    private static T? LogFailure<T>(string task, Func<T?> work)
        where T : class
    {
        try
        {
            return work();
        }
        catch (Exception error)
        {
            Log.Error($"Cannot {task}: {error}");
            return null;
        }
    }
}
