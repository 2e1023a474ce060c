namespace Vitrail.Engine;

/// <summary>The classes that data may name. Unregistered names cannot be instantiated.</summary>
public static class TypeNames
{
    private static readonly Dictionary<string, Type> Types = [];
    private static readonly Dictionary<Type, string> Names = [];

    /// <summary>Grows with every registration, so that what was derived from the names can be recreated.</summary>
    internal static int Version { get; private set; }

    /// <summary>Ties the full name that data uses to a class. A second name for a class is read, never written.</summary>
    public static void Register(string name, Type type)
    {
        if (Types.TryGetValue(name, out var known))
        {
            if (known != type)
                throw new ArgumentException($"\"{name}\" already means {known}");
            return;
        }
        Types[name] = type;
        Names.TryAdd(type, name);
        Version++;
    }

    /// <summary>Registers classes of one namespace, and their public nested classes as "Outer+Nested".</summary>
    public static void RegisterWithNested(string dataNamespace, params ReadOnlySpan<Type> types)
    {
        foreach (var type in types)
            RegisterTree($"{dataNamespace}.{type.Name}", type);

        static void RegisterTree(string name, Type type)
        {
            Register(name, type);
            foreach (var nested in type.GetNestedTypes().Where(nested => nested.IsClass))
                RegisterTree($"{name}+{nested.Name}", nested);
        }
    }

    /// <summary>The class of a name; anything from a comma on is ignored.</summary>
    public static Type? Find(string name) => Types.GetValueOrDefault(WithoutAssembly(name));

    public static string? NameOf(Type type) => Names.GetValueOrDefault(type);

    public static IEnumerable<(string Name, Type Type)> DerivedFrom(Type declared) =>
        from known in Types
        where known.Value != declared && declared.IsAssignableFrom(known.Value)
        select (known.Key, known.Value);

    internal static string WithoutAssembly(string name) => name.Split(',')[0].Trim();
}
