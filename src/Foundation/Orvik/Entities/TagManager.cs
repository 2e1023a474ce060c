namespace Orvik;

/// <summary>Names that each belong to one entity.</summary>
public sealed class TagManager
{
    private readonly OrderedDictionary<string, Entity> entityByTag = [];

    public bool IsRegistered(string tag) => entityByTag.ContainsKey(tag);

    /// <summary>The entity with a tag. The tag of a removed entity is dropped.</summary>
    public Entity? GetEntity(string tag)
    {
        if (entityByTag.TryGetValue(tag, out var entity) && entity.IsActive)
            return entity;
        Unregister(tag);
        return null;
    }

    public string? GetTagOfEntity(Entity entity)
    {
        foreach (var (tag, each) in entityByTag)
            if (each == entity)
                return tag;
        return null;
    }

    internal void Register(string tag, Entity entity) => entityByTag.Add(tag, entity);

    internal void Unregister(string tag) => entityByTag.Remove(tag);

    internal void Unregister(Entity entity)
    {
        if (GetTagOfEntity(entity) is { Length: > 0 } tag)
            Unregister(tag);
    }
}
