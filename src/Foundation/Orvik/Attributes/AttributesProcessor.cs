using System.Reflection;

namespace Orvik;

/// <summary>Finds classes that are marked for a world and registers them.</summary>
public static class AttributesProcessor
{
    public static IReadOnlyList<Type> SupportedAttributes { get; } =
    [
        typeof(OrvikEntitySystemAttribute),
        typeof(OrvikEntityTemplateAttribute),
        typeof(OrvikComponentPoolAttribute),
        typeof(OrvikComponentCreateAttribute),
    ];

    /// <summary>The marked classes with their marks, in the order in which the assemblies list them.</summary>
    public static OrderedDictionary<Type, List<Attribute>> Process(
        IReadOnlyList<Type> supportedAttributes,
        IEnumerable<Assembly>? assembliesToScan
    )
    {
        var found = new OrderedDictionary<Type, List<Attribute>>();
        foreach (var type in (assembliesToScan ?? []).SelectMany(assembly => assembly.GetTypes()))
        {
            var marks = type.GetCustomAttributes(inherit: false)
                .OfType<Attribute>()
                .Where(mark => supportedAttributes.Contains(mark.GetType()))
                .ToList();
            if (marks.Count > 0)
                found.Add(type, marks);
        }
        return found;
    }

    internal static void Register(EntityWorld world, IEnumerable<Assembly>? assembliesToScan)
    {
        foreach (var (type, marks) in Process(SupportedAttributes, assembliesToScan))
        {
            if (typeof(EntitySystem).IsAssignableFrom(type))
            {
                var mark = (OrvikEntitySystemAttribute)marks[0];
                world.SystemManager.SetSystem(
                    (EntitySystem)Activator.CreateInstance(type)!,
                    mark.GameLoopType,
                    mark.Layer,
                    mark.ExecutionType
                );
            }
            else if (typeof(IEntityTemplate).IsAssignableFrom(type))
            {
                world.SetEntityTemplate(((OrvikEntityTemplateAttribute)marks[0]).Name, (IEntityTemplate)Activator.CreateInstance(type)!);
            }
            else if (typeof(ComponentPoolable).IsAssignableFrom(type))
            {
                world.SetPool(type, CreatePool(type, marks.OfType<OrvikComponentPoolAttribute>().Single()));
            }
        }
    }

    private static IComponentPool<ComponentPoolable> CreatePool(Type type, OrvikComponentPoolAttribute settings)
    {
        var maker = type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy)
            .LastOrDefault(method => method.IsDefined(typeof(OrvikComponentCreateAttribute)));
        var allocate = maker?.CreateDelegate<Func<Type, ComponentPoolable>>() ?? CreateInstance;
        return settings.IsSupportMultiThread
            ? new ComponentPoolMultiThread<ComponentPoolable>(
                settings.InitialSize,
                settings.ResizeSize,
                settings.IsResizable,
                allocate,
                type
            )
            : new ComponentPool<ComponentPoolable>(settings.InitialSize, settings.ResizeSize, settings.IsResizable, allocate, type);
    }

    private static ComponentPoolable CreateInstance(Type type) => (ComponentPoolable)Activator.CreateInstance(type)!;
}
