/*
 * Runs a system once per enabled pass without tracking entities: OnChange is empty, so refreshed
 * entities don't join, and ProcessEntities ignores its map.
 */
namespace Orvik;

/// <summary>A system without members.</summary>
public abstract class ProcessingSystem : EntitySystem
{
    public abstract void ProcessSystem();

    public override void OnChange(Entity entity) { }

    protected override void ProcessEntities(EntityMap entities) => ProcessSystem();
}

/// <summary>Processes the one entity that has a tag.</summary>
public abstract class TagSystem(string tag) : ProcessingSystem
{
    public string Tag { get; } = tag;

    public abstract void Process(Entity entity);

    public override void ProcessSystem()
    {
        // Looked up anew in each pass; without an active holder of the tag, nothing happens.
        if (EntityWorld.TagManager.GetEntity(Tag) is { } entity)
            Process(entity);
    }
}
