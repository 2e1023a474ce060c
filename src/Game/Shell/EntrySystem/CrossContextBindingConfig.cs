namespace Vitrail.Shell;

/// <summary>
/// What all scenes share. Every context applies it to its own binders, so that a signal runs in the scene that dispatches it.
/// </summary>
public static class CrossContextBindingConfig
{
    private static readonly AbsBindingConfig[] Features = CreateAll<AbsBindingConfig>();

    public static void MapBindings(GameContext context)
    {
        foreach (var feature in Features)
            feature.MapBindings(context.InjectionBinder, context.CommandBinder, context.MediationBinder);
    }

    /// <summary>One instance of every subclass, ordered by name: the order means nothing, because no two bind the same thing.</summary>
    internal static T[] CreateAll<T>() =>
        [.. from type in ClassSearch.Subclasses(typeof(T)) orderby type.FullName select (T)Activator.CreateInstance(type)!];
}
