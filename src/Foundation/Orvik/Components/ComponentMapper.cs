namespace Orvik;

/// <summary>Reads the components of one class from the entities of one world.</summary>
public sealed class ComponentMapper<T>(EntityWorld entityWorld)
    where T : class, IComponent
{
    private readonly EntityManager entityManager = entityWorld.EntityManager;
    private readonly ComponentType componentType = ComponentType<T>.CType;

    public T? Get(Entity entity) => (T?)entityManager.GetComponent(entity, componentType);
}
