namespace Vitrail.Shell;

/// <summary>What all scenes share. Every context applies it to its own binders, so that a signal runs in the scene that dispatches it.</summary>
public static class CrossContextBindingConfig
{
    /// <summary>By name, because their order means nothing: no two lists bind the same thing.</summary>
    private static readonly AbsBindingConfig[] Features =
    [
        .. from type in typeof(AbsBindingConfig).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(AbsBindingConfig)) && !type.IsAbstract
        orderby type.FullName
        select (AbsBindingConfig)Activator.CreateInstance(type)!,
    ];

    public static void MapBindings(GameContext context)
    {
        foreach (var feature in Features)
            feature.MapBindings(context.InjectionBinder, context.CommandBinder, context.MediationBinder);
    }
}
