/*
 * Walks a skill asset as a tree of records and returns its faults lazily, each with the key that
 * leads to it. RecordsOf flattens the extras and the events through Records, which follows public
 * fields and list items by reflection. FindFaults then runs BadNames and MissingParts on each
 * record. The reflected fields and methods are cached per type in two concurrent dictionaries.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json.Serialization;
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Finds at load time what would otherwise fail in the middle of a cast: bad names and missing assets.</summary>
public static class SkillValidator
{
    private const BindingFlags Members = BindingFlags.Public | BindingFlags.Instance;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> StoredFields = new();
    private static readonly ConcurrentDictionary<Type, MethodInfo[]> Parsers = new();
    private static readonly AnimationMix[] RequiredMixes = [AnimationMix.UpperToFallLoop, AnimationMix.FallLoopToLie];

    public static IEnumerable<SkillFault> FindFaults(SkillFrameConfig asset)
    {
        if (asset.scaleTime <= 0)
            yield return new(nameof(asset.scaleTime), "must be above 0");
        foreach (var (key, record) in RecordsOf(asset))
        foreach (var reason in BadNames(record).Concat(MissingParts(record)))
            yield return new(key, reason);
    }

    /// <summary>The records of the extras and the events, each with its key.</summary>
    public static IEnumerable<(string Key, object Record)> RecordsOf(SkillFrameConfig asset) =>
        Records(nameof(asset.extras), asset.extrasObject).Concat(Records(nameof(asset.events), asset.eventCollection));

    /// <summary>Every stored record below a value, with its key. Disabled events never run, so they may be unfinished.</summary>
    private static IEnumerable<(string Key, object Record)> Records(string key, object? value)
    {
        // Lists must be unfolded before the assembly test below, which would drop a List as a
        // library type. The item at index 2 under the key extras gets the key extras[2].
        if (value is IList list)
            return list.Cast<object?>().SelectMany((item, index) => Records($"{key}[{index}]", item));
        // Ends the walk at values that hold no records: strings and numbers belong to library
        // assemblies, and enumerations would otherwise count as records of their own. A disabled
        // event is dropped with everything below it.
        if (value is null or Enum or BaseEvent { enable: false } || !HasRecords(value.GetType().Assembly))
            return [];
        // Fields that JSON ignores aren't stored, so they are skipped. The fields must not lead
        // back to the same record, or the walk would never end.
        return StoredFields
            .GetOrAdd(value.GetType(), type => [.. type.GetFields(Members).Where(field => !field.IsDefined(typeof(JsonIgnoreAttribute)))])
            .SelectMany(field => Records($"{key}.{field.Name}", field.GetValue(value)))
            .Prepend((key, value));
    }

    private static bool HasRecords(Assembly assembly) =>
        assembly == typeof(SkillValidator).Assembly || assembly == typeof(GameLayers).Assembly;

    /// <summary>Records store enumeration values as text, each with a parameterless method that parses it.</summary>
    private static IEnumerable<string> BadNames(object record) =>
        Parsers
            .GetOrAdd(record.GetType(), type => [.. type.GetMethods(Members).Where(IsParser)])
            .Select(parser => ParseError(parser, record))
            .OfType<string>();

    /// <summary>
    /// Property getters are special names and don't count. Any other public instance method that
    /// returns an enumeration and takes no parameters gets called during validation, so such a
    /// method must be harmless to run.
    /// </summary>
    private static bool IsParser(MethodInfo method) =>
        method.ReturnType.IsEnum && !method.IsSpecialName && method.GetParameters().Length == 0;

    private static string? ParseError(MethodInfo parser, object record)
    {
        try
        {
            parser.Invoke(record, null);
            return null;
        }
        catch (TargetInvocationException error)
        {
            // Invoke wraps what the parser throws, so the useful message is in the inner
            // exception.
            return $"bad {parser.ReturnType.Name}: {error.InnerException!.Message}";
        }
    }

    /// <summary>
    /// The first matching arm decides, so a sound action gets only the sound check. Null events are
    /// reported by their collection, because Records skips null values.
    /// </summary>
    private static IEnumerable<string> MissingParts(object record) =>
        record switch
        {
            EventCollection phase when phase.events.Contains(null!) => ["an event is null"],
            BaseEvent { trigger: null } or BaseEvent { action: null } => ["an event needs a trigger and an action"],
            SoundAction sound => Missing("sound", [sound.audioPath], Resources.Exists),
            AudioClipConfig sound => Missing("sound", [sound.audioPath], Resources.Exists),
            ThrowModifierConfig toss => BadMixing(toss),
            BaseAction action => Missing("template", action.ListAllTemplatePaths(), path => Templates.Find(path) != null)
                .Concat(Missing("material", action.ListAllMaterialPaths(), path => Material.Find(path) != null)),
            _ => [],
        };

    /// <summary>A throw that cannot blend into its fall or its landing would fail in every step of its target.</summary>
    private static IEnumerable<string> BadMixing(ThrowModifierConfig config)
    {
        try
        {
            var mixes = config.ShowAnimationMixingTable().Select(row => row.Mix);
            // A table that has only UpperToFallLoop gives one reason, which names FallLoopToLie.
            return RequiredMixes.Except(mixes).Select(mix => $"Missing AnimationMixing for {mix}");
        }
        catch (Exception error)
        {
            return [$"bad {nameof(AnimationMixing)}: {error.Message}"];
        }
    }

    /// <summary>
    /// Empty paths count as not set. A missing path that is listed twice is reported once.
    /// </summary>
    private static IEnumerable<string> Missing(string kind, IEnumerable<string> paths, Func<string, bool> exists) =>
        paths.Distinct().Where(path => !string.IsNullOrEmpty(path) && !exists(path)).Select(path => $"there is no {kind} \"{path}\"");
}
