namespace Vitrail.Shell;

/// <summary>
/// The signals, commands and mediators that one feature offers in every scene. Each feature keeps such a list in its
/// own folder; being there is enough, every context finds it.
/// </summary>
public abstract class AbsBindingConfig
{
    public abstract void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder);
}
