namespace Vitrail.Shell;

/// <summary>
/// The signals, commands and mediators that one feature binds in every scene. Each feature keeps its subclass in its own folder; every
/// context discovers it automatically.
/// </summary>
public abstract class AbsBindingConfig
{
    public abstract void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder);
}
