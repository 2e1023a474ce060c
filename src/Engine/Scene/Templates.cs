using System.Collections.Concurrent;
using System.Reflection;

namespace Vitrail.Engine;

/// <summary>Marks a class that builds the template of a path; one class may serve several.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}

public interface ITemplate
{
    /// <summary>Builds the dormant tree; the path selects the variant if the class serves several.</summary>
    SceneObject Build(string path);
}

/// <summary>Trees of scene objects by path, made once and copied ever after. Paths ignore case.</summary>
public static class Templates
{
    private static readonly RunState<State> Current = new(() => new());
    private static readonly ConcurrentDictionary<Assembly, List<(Func<Type> Load, string Path)>> MarkedClasses = new();

    /// <summary>Makes every marked class of an assembly known.</summary>
    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (load, path) in MarkedClasses.GetOrAdd(assembly, ClassSearch.Marked<TemplateAttribute>))
            Register(path, name => ((ITemplate)Activator.CreateInstance(load())!).Build(name));
    }

    public static void Register(string path, Func<string, SceneObject> build)
    {
        if (!Current.Value.Builders.TryAdd(path, build))
            throw new ArgumentException($"Two templates are called \"{path}\"");
    }

    /// <summary>Looks for templates that are made from data, such as characters and maps, when no class builds the path.</summary>
    public static void AddSource(Func<string, SceneObject?> source) => Current.Value.Sources.Add(source);

    /// <summary>Every path that a class builds.</summary>
    public static IEnumerable<string> Paths => Current.Value.Builders.Keys;

    /// <summary>Whether this run has asked for the template.</summary>
    public static bool IsBuilt(string path) => Current.Value.Built.ContainsKey(path);

    /// <summary>The dormant tree itself, to be read but not changed; null when the path is unknown.</summary>
    public static SceneObject? Find(string path)
    {
        var state = Current.Value;
        if (state.Built.TryGetValue(path, out var template))
            return template;
        template = state.Builders.TryGetValue(path, out var build)
            ? build(path)
            : state.Sources.Select(source => source(path)).FirstOrDefault(found => found != null);
        if (template != null)
            state.Built[path] = template;
        return template;
    }

    /// <summary>A live copy of a tree; it keeps the name. Its marked fields are filled before its first callback.</summary>
    public static SceneObject Instantiate(SceneObject template, SceneObject? parent = null)
    {
        var copy = SceneObjectCopier.Copy(template);
        if (parent != null)
            copy.Parent = parent;
        else
            Scenes.Add(copy);
        return copy;
    }

    /// <summary>What a template's components need and don't find, by path; for the content check.</summary>
    public static IEnumerable<string> MissingChildren(string path)
    {
        var copy = SceneObjectCopier.Copy(Find(path) ?? throw new ArgumentException($"No template \"{path}\""));
        foreach (var component in copy.ComponentsBelow())
        {
            ChildFields.Fill(component);
            foreach (var missing in ChildFields.Missing(component))
                yield return missing;
        }
    }

    private sealed class State
    {
        public readonly Dictionary<string, Func<string, SceneObject>> Builders = new(StringComparer.OrdinalIgnoreCase);
        public readonly Dictionary<string, SceneObject> Built = new(StringComparer.OrdinalIgnoreCase);
        public readonly List<Func<string, SceneObject?>> Sources = [];
    }
}
