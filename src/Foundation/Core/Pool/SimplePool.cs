namespace Vitrail.Foundation;

/// <summary>
/// Pools copies of templates by path. An obtained copy is in use until it is returned, visible or not. The pool only grows, and lives as
/// long as its owner keeps it.
/// </summary>
public sealed class SimplePool(string? name = null)
{
    private readonly Dictionary<string, Definition> definitionByPath = [];

    /// <summary>All copies ever made of a path, oldest first.</summary>
    private readonly Dictionary<string, List<SimplePoolItem>> cacheByPath = [];

    public void AddDefinition(Definition definition)
    {
        if (definition.Template == null)
            throw new ArgumentException($"Definition with path {definition.Path} has null prefab");
        if (string.IsNullOrEmpty(definition.Path))
            throw new ArgumentException("Null or empty path");
        if (definitionByPath.TryAdd(definition.Path, definition) || definitionByPath[definition.Path].Template == definition.Template)
            return;
        throw new ArgumentException($"Definition with path {definition.Path} is duplicated with different prefab");
    }

    /// <summary>The oldest free copy, or a new one.</summary>
    public SimplePoolItem Obtain(string? path)
    {
        if (path == null || !definitionByPath.TryGetValue(path, out var definition))
            throw new KeyNotFoundException($"{name}: Cannot find definition for path: '{path}'");
        if (!cacheByPath.TryGetValue(path, out var items))
            cacheByPath.Add(path, items = []);
        var item = items.Find(each => !each.IsInUse && each.IsAlive);
        if (item != null)
            item.Owner.Active = true;
        else
            items.Add(item = InstantiateItem(definition.Template!));
        item.IsInUse = true;
        return item;
    }

    public void Return(SimplePoolItem item)
    {
        item.OnBeforeReturn();
        item.Owner.Active = false;
        item.IsInUse = false;
    }

    /// <summary>Makes the copies that each path is to start with.</summary>
    public void WarmUp()
    {
        foreach (var (path, definition) in definitionByPath)
        {
            var items = Enumerable.Range(0, definition.InitialSize).Select(_ => Obtain(path)).ToList();
            items.ForEach(Return);
        }
    }

    private static SimplePoolItem InstantiateItem(SceneObject template)
    {
        var item = Templates.Instantiate(template).Add<SimplePoolItem>();
        var (rotation, scale) = (item.Transform.Rotation, item.Transform.LocalScale);
        var materials = item
            .Owner.GetAllInChildren<Renderer>(includeInactive: true)
            .Select(renderer => (renderer, renderer.SharedMaterials))
            .ToArray();
        item.AddDefaultCleanupProcedures(() =>
        {
            item.Transform.Rotation = rotation;
            item.Transform.LocalScale = scale;
            // The copy may still have its death tint.
            foreach (var (renderer, shared) in materials)
                renderer.SharedMaterials = shared;
        });
        return item;
    }

    /// <param name="InitialSize">How many copies <see cref="WarmUp"/> makes.</param>
    public sealed record Definition(string? Path, SceneObject? Template, int InitialSize = 1);
}
