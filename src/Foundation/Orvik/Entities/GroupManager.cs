namespace Orvik;

/// <summary>Groups of entities. An entity is in at most one group.</summary>
public sealed class GroupManager
{
    private readonly Bag<Entity> emptyBag = new();
    private readonly Dictionary<string, Bag<Entity>> entitiesByGroup = [];
    private readonly Bag<string?> groupByEntity = new();

    /// <summary>The group's own bag; do not modify it. A removed member is replaced by the last one.</summary>
    public Bag<Entity> GetEntities(string group) => entitiesByGroup.GetValueOrDefault(group, emptyBag);

    public string? GetGroupOf(Entity entity) => entity.Id < groupByEntity.Capacity ? groupByEntity.Get(entity.Id) : null;

    public bool IsGrouped(Entity entity) => GetGroupOf(entity) != null;

    /// <summary>Moves the entity to the end of a group, or out of its group when none is given.</summary>
    internal void Set(string? group, Entity entity)
    {
        Remove(entity);
        if (group == null)
            return;
        if (!entitiesByGroup.TryGetValue(group, out var members))
            entitiesByGroup.Add(group, members = new());
        members.Add(entity);
        groupByEntity.Set(entity.Id, group);
    }

    internal void Remove(Entity entity)
    {
        if (GetGroupOf(entity) is not { } group)
            return;
        groupByEntity.Set(entity.Id, null);
        entitiesByGroup[group].Remove(entity);
    }
}
