using System.Reflection;

namespace Orvik;

/// <summary>Assigns each component class its type on first use. Ids count up over the whole process.</summary>
public static class ComponentTypeManager
{
    private static readonly OrderedDictionary<Type, ComponentType> ComponentTypes = [];

    public static ComponentType GetTypeFor(Type component)
    {
        if (!ComponentTypes.TryGetValue(component, out var type))
            ComponentTypes.Add(component, type = new());
        return type;
    }

    public static ComponentType GetTypeFor<T>()
        where T : IComponent => ComponentType<T>.CType;

    public static Bits GetBit<T>()
        where T : IComponent => GetTypeFor<T>().Bit;

    public static int GetId<T>()
        where T : IComponent => GetTypeFor<T>().Id;

    /// <summary>Fixes the ids of all component classes of some assemblies at once.</summary>
    public static void Initialize(params IEnumerable<Assembly> assemblies)
    {
        foreach (var assembly in assemblies)
            Initialize(assembly.GetTypes(), ignoreInvalidTypes: true);
    }

    public static void Initialize(IEnumerable<Type> types, bool ignoreInvalidTypes = false)
    {
        foreach (var type in types)
        {
            if (typeof(IComponent).IsAssignableFrom(type))
            {
                if (!type.IsInterface && type != typeof(ComponentPoolable))
                    GetTypeFor(type);
            }
            else if (!ignoreInvalidTypes)
            {
                throw new ArgumentException($"Type {type} does not implement {typeof(IComponent)} interface");
            }
        }
    }

    /// <summary>Throws if the class has a type already.</summary>
    internal static void SetTypeFor<T>(ComponentType type) => ComponentTypes.Add(typeof(T), type);

    /// <summary>The classes whose bits are in a set, in the order in which they became known.</summary>
    internal static IEnumerable<Type> GetTypesFromBits(Bits bits)
    {
        foreach (var (component, type) in ComponentTypes)
            if (bits.Intersects(type.Bit))
                yield return component;
    }
}
