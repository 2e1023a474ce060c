namespace Vitrail.Foundation.Pool;

/// <summary>Lists the definitions and items of a pool for inspection.</summary>
public sealed class Display : Component
{
    public List<SimplePool.Definition> definitions { get; } = [];
    public List<SceneObject> pool { get; } = [];

    public void AddDefinition(SimplePool.Definition definition) => definitions.Add(definition);

    public void AddItem(SimplePoolItem item) => pool.Add(item.Owner);
}
