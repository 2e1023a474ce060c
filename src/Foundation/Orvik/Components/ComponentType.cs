namespace Orvik;

/// <summary>A component class's identity: a dense id for tables and the matching bit for sets.</summary>
public sealed class ComponentType
{
    private static int nextId;

    internal ComponentType()
    {
        Id = nextId++;
        Bit = Bits.Of(Id);
    }

    public int Id { get; }
    public Bits Bit { get; }
}

/// <summary>The type of a component class, without a search.</summary>
public static class ComponentType<T>
    where T : IComponent
{
    public static readonly ComponentType CType = ComponentTypeManager.GetTypeFor(typeof(T));
}
